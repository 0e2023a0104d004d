import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { asRecord, pickArray, pickId, pickString, unwrap } from '@/core/server/readers';
import { useSessionQuery } from '@/data/shared/hooks';
import { useQuickWrite } from '@/data/shared/quickWrites';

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

const getMessages = async (id: string) => toMessages(await apiClient(addressOf(id)), id);
const sendMessage = (id: string, text: string) =>
  apiClient(addressOf(id), { method: 'POST', addsRecord: true, body: JSON.stringify({ text }) });

export const useMessages = (id: string) =>
  useSessionQuery({
    queryKey: messagesKey(id),
    queryFn: () => getMessages(id),
    initialData: () => SEED_MESSAGES[id],
    // Only until the club has answered: what somebody wrote yesterday must be there today.
    initialDataUpdatedAt: 0,
  });

const withMine = (conversationId: string, text: string) => {
  let before: number | undefined;
  return (thread: ChatMessage[]): ChatMessage[] => {
    before ??= thread.length;
    const isThere = thread.slice(before).some((one) => one.author === 'me' && one.text === text);
    if (isThere) return thread;
    const id = `temp-${thread.length}`;
    return [...thread, { id, conversationId, author: 'me', text, time: 'Now', dateLabel: 'Today' }];
  };
};

/** The message shows at once, and goes again when it couldn't be sent. Messages arrive in the order they were written. */
export const useSendMessage = (id: string) =>
  useQuickWrite({
    mutationKey: [...messagesKey(id), 'sending'],
    write: (text: string) => sendMessage(id, text),
    recordOf: () => `chat ${id}`,
    updates: (text) => [{ queryKey: messagesKey(id), change: withMine(id, text) }],
    queryKey: messagesKey(id),
  });
