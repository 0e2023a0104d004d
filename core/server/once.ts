import { hashKey, useMutation } from '@tanstack/react-query';
import type { UseMutationOptions, UseMutationResult } from '@tanstack/react-query';

import { onUserChange } from '@/core/session/userChange';

/** What is on its way to the server, by the function that sends it. */
let underway = new WeakMap<object, Map<string, Promise<unknown>>>();
// What the last user left waiting never ends, and must not hold back the next.
onUserChange(() => (underway = new WeakMap()));

type MutationOnce<Answer, Input, Context = unknown> = UseMutationResult<Answer, Error, Input, Context> & {
  /** The same write, if it is under way: for whoever wants to know how that ends, and not to send it again. */
  running: (input: Input) => Promise<Answer> | undefined;
};

/**
 * Every write goes through here: the second tap of a nervous thumb can come before the first has switched the button
 * off. While a write is under way, the same one isn't sent again, and a tap that asks for it ends in nothing; another
 * record is another write.
 */
export function useMutationOnce<Answer, Input, Context>(
  options: UseMutationOptions<Answer, Error, Input, Context>,
): MutationOnce<Answer, Input, Context> {
  const mutation = useMutation(options);
  const sender = options.mutationFn;

  const sent = () => {
    if (!sender) return new Map<string, Promise<unknown>>();
    const writes = underway.get(sender) ?? new Map<string, Promise<unknown>>();
    underway.set(sender, writes);
    return writes;
  };
  const running = (input?: Input) => sent().get(hashKey([input])) as Promise<Answer> | undefined;

  const mutateAsync: typeof mutation.mutateAsync = (...input) => {
    if (running(input[0])) return new Promise(() => undefined);
    const what = hashKey([input[0]]);
    const writes = sent();
    const answer = mutation.mutateAsync(...input).finally(() => writes.delete(what));
    writes.set(what, answer);
    return answer;
  };
  const mutate: typeof mutation.mutate = (...input) => {
    mutateAsync(...input).catch(() => undefined);
  };
  return { ...mutation, mutate, mutateAsync, running };
}
