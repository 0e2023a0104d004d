import { useQuery, useQueryClient } from '@tanstack/react-query';

import { apiClient } from '@/core/server/api';
import { useMutationOnce } from '@/core/server/once';
import { path } from '@/core/server/path';
import { asRecord, pickArray, pickId, pickString, unwrap } from '@/core/server/readers';

import { SEED_MESSAGES } from './samples';

export interface ChatMessage {
  id: string;
  conversationId: string;
  author: 'me' | 'them';
  senderName?: string;
  text: string;
  time: string;
  /** Messages of one day have the same. */
  dateLabel: string;
}

/** Whatever comes, a thread is a list: at worst an empty one. */
export const toMessages = (answer: unknown, conversationId: string): ChatMessage[] =>
  pickArray(unwrap(answer), ['results', 'messages']).flatMap((row, place) =>
    asRecord(row)
      ? {
          id: pickId(row, ['id'], `#${place}`),
          conversationId,
          author: pickString(row, ['author']) === 'me' ? 'me' : 'them',
          senderName: pickString(row, ['senderName']) || undefined,
          text: pickString(row, ['text']),
          time: pickString(row, ['time']),
          dateLabel: pickString(row, ['dateLabel']),
        }
      : [],
  );

const messagesKey = (id: string) => ['messages', id];
const addressOf = (id: string) => path`/conversations/${id}/messages`;

export const useMessages = (id: string) =>
  useQuery({
    queryKey: messagesKey(id),
    queryFn: async () => toMessages(await apiClient(addressOf(id)), id),
    initialData: () => SEED_MESSAGES[id] ?? [],
    enabled: id !== '',
  });

/** The message shows at once, and goes again when it couldn't be sent. */
export function useSendMessage(id: string) {
  const queries = useQueryClient();
  const queryKey = messagesKey(id);
  return useMutationOnce({
    mutationFn: (text: string) =>
      apiClient(addressOf(id), { method: 'POST', addsRecord: true, body: JSON.stringify({ text }) }),
    onMutate: async (text) => {
      await queries.cancelQueries({ queryKey });
      const sent = queries.getQueryData<ChatMessage[]>(queryKey) ?? [];
      const message: ChatMessage = {
        id: `temp-${sent.length}`,
        conversationId: id,
        author: 'me',
        text,
        time: 'Now',
        dateLabel: 'Today',
      };
      queries.setQueryData(queryKey, [...sent, message]);
      return message.id;
    },
    onError: (_failure, _text, temporary) =>
      queries.setQueryData<ChatMessage[]>(queryKey, (all) => all?.filter((one) => one.id !== temporary)),
    onSettled: () => queries.invalidateQueries({ queryKey }),
  });
}
