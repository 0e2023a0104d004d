import { hashKey, useMutation } from '@tanstack/react-query';
import type { UseMutationOptions, UseMutationResult } from '@tanstack/react-query';

import { onUserChange } from '@/core/session/userChange';

/** What is on its way to the server, by the function that sends it. */
let underway = new WeakMap<object, Set<string>>();
// What the last user left waiting never ends, and must not hold back the next.
onUserChange(() => (underway = new WeakMap()));

/**
 * Every write goes through here: the second tap of a nervous thumb can come before the first has switched the button
 * off. While a write is under way, the same one isn't sent again, and a tap that asks for it ends in nothing; another
 * record is another write.
 */
export function useMutationOnce<Answer, Input, Context>(
  options: UseMutationOptions<Answer, Error, Input, Context>,
): UseMutationResult<Answer, Error, Input, Context> {
  const mutation = useMutation(options);
  const sender = options.mutationFn;

  const isFirst = (what: string): boolean => {
    if (!sender) return true;
    const sent = underway.get(sender) ?? new Set();
    underway.set(sender, sent);
    if (sent.has(what)) return false;
    sent.add(what);
    return true;
  };

  const mutateAsync: typeof mutation.mutateAsync = (...input) => {
    const what = hashKey([input[0]]);
    if (!isFirst(what)) return new Promise(() => undefined);
    return mutation.mutateAsync(...input).finally(() => sender && underway.get(sender)?.delete(what));
  };
  const mutate: typeof mutation.mutate = (...input) => {
    mutateAsync(...input).catch(() => undefined);
  };
  return { ...mutation, mutate, mutateAsync };
}
