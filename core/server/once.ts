import { hashKey, useMutation } from '@tanstack/react-query';
import type { UseMutationOptions, UseMutationResult } from '@tanstack/react-query';
import { useId } from 'react';

import { AbortError } from '@/core/abort';
import { asChange } from '@/core/server/changes';
import { inOrder } from '@/core/server/inOrder';

interface Sent {
  sender: unknown;
  hook: string;
  /** Empty where no stored record is changed. */
  record: string;
  what: string;
  answer: Promise<unknown>;
}

/** What is on its way to the server, in the order of the taps. */
const underway = new Set<Sent>();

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
  // A function that is written where the hook is called may be another one after each drawing.
  const hook = useId();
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

  // A download of "plan 7" has no input, and only its key says of which plan.
  const whatOf = (input: Input) => hashKey([options.mutationKey, input]);
  const running = (input: Input) => {
    const [record, what] = [recordOf(input), whatOf(input)];
    const isSame = (write: Sent) => (write.sender === sender || write.hook === hook) && write.what === what;
    // Of one record only what was sent last: on, off and on again may be writes of two kinds.
    const last = [...underway].filter((write) => (record ? write.record === record : isSame(write))).at(-1);
    return last && isSame(last) ? (last.answer as Promise<Answer>) : undefined;
  };

  const mutateAsync: typeof mutation.mutateAsync = (...sending) => {
    const input = sending[0] as Input;
    if (running(input)) return Promise.reject(new AbortError('It is under way already.'));
    const answer = mutation.mutateAsync(...sending).finally(() => underway.delete(write));
    const write = { sender, hook, record: recordOf(input), what: whatOf(input), answer };
    underway.add(write);
    return answer;
  };
  const mutate: typeof mutation.mutate = (...input) => {
    mutateAsync(...input).catch(() => undefined);
  };
  return { ...mutation, mutate, mutateAsync, running };
}
