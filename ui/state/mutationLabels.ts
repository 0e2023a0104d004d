import type { Mutation } from '@tanstack/react-query';
import { useMutationState, useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { isAborted } from '@/core/abort';
import { translator } from '@/i18n/translator';
import { announce } from '@/platform/announce';

export interface Result {
  tone: 'done' | 'fail';
  text: string;
}

const RESULT_TIME = 2600;

function resultOf({ state, meta }: Mutation<unknown, unknown, unknown>): Result | undefined {
  if (isAborted(state.error)) return undefined;
  const done = state.status === 'success';
  const text = done ? meta?.doneLabel : meta?.failLabel;
  return text ? { tone: done ? 'done' : 'fail', text } : undefined;
}

/** The newest labelled end of a write, for a moment. Those who only hear the screen are told of the others too. */
export function useMutationResult(): Result | undefined {
  const cache = useQueryClient().getMutationCache();
  const [result, setResult] = useState<Result>();

  useEffect(
    () =>
      cache.subscribe((event) => {
        if (event.type !== 'updated' || !['success', 'error'].includes(event.action.type)) return;
        const ended = resultOf(event.mutation);
        const { heard } = event.mutation.meta ?? {};
        if (ended) setResult(ended);
        if (ended) announce(ended.text);
        else if (heard && event.action.type === 'success') announce(translator.t(heard));
      }),
    [cache],
  );
  useEffect(() => {
    if (!result) return;
    const timer = setTimeout(() => setResult(undefined), RESULT_TIME);
    return () => clearTimeout(timer);
  }, [result]);
  return result;
}

/** The label of each running write, in the order in which they were started. */
export const useRunningLabels = (): (string | undefined)[] =>
  useMutationState({ filters: { status: 'pending' }, select: ({ meta }) => meta?.busyLabel });
