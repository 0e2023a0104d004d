import { hashKey, useMutation } from '@tanstack/react-query';
import type { UseMutationOptions, UseMutationResult } from '@tanstack/react-query';

import { AbortError } from '@/core/abort';
import { asChange } from '@/core/server/changes';
import { inOrder } from '@/core/server/inOrder';

interface Sent {
  what: string;
  answer: Promise<unknown>;
}

/** What is on its way to the server, by the function that sends it; of one record, what was sent last. */
const underway = new WeakMap<object, Map<string, Sent>>();

interface Options<Answer, Input, Context> extends UseMutationOptions<Answer, Error, Input, Context> {
  /**
   * Names the stored record that is changed; empty for none. What is done to it arrives in the order of the taps: on,
   * off and on again are three.
   */
  recordOf?: (input: Input) => string;
}

type MutationOnce<Answer, Input, Context = unknown> = UseMutationResult<Answer, Error, Input, Context> & {
  /** The same write, if it is under way: for whoever wants to know how that ends, and not to send it again. */
  running: (input: Input) => Promise<Answer> | undefined;
};

/**
 * `useMutation` with a guard against double taps: the second can come before the first has switched the button off. While
 * a write is under way, the same one isn't sent again but ends in an `AbortError`, which nobody is told of; another
 * record is another write. What has to follow each of them hangs on the promise of `mutateAsync`: of the callbacks given
 * to several calls, only the last ones are called.
 */
export function useMutationOnce<Answer, Input, Context>({
  recordOf = () => '',
  ...options
}: Options<Answer, Input, Context>): MutationOnce<Answer, Input, Context> {
  const sender = options.mutationFn;
  const mutation = useMutation<Answer, Error, Input, Context>({
    ...options,
    mutationFn:
      sender &&
      ((input, context) => {
        const record = recordOf(input);
        const send = () => sender(input, context);
        return record ? asChange(inOrder(record, send)) : send();
      }),
  });

  const sent = () => {
    if (!sender) return new Map<string, Sent>();
    const writes = underway.get(sender) ?? new Map<string, Sent>();
    underway.set(sender, writes);
    return writes;
  };
  const running = (input: Input) => {
    const what = hashKey([input]);
    const last = sent().get(recordOf(input) || what);
    return last?.what === what ? (last.answer as Promise<Answer>) : undefined;
  };

  const mutateAsync: typeof mutation.mutateAsync = (...sending) => {
    const input = sending[0] as Input;
    if (running(input)) return Promise.reject(new AbortError('It is under way already.'));
    const what = hashKey([input]);
    const place = recordOf(input) || what;
    const writes = sent();
    const answer = mutation.mutateAsync(...sending).finally(() => {
      if (writes.get(place)?.answer === answer) writes.delete(place);
    });
    writes.set(place, { what, answer });
    return answer;
  };
  const mutate: typeof mutation.mutate = (...input) => {
    mutateAsync(...input).catch(() => undefined);
  };
  return { ...mutation, mutate, mutateAsync, running };
}
