import { useMutationOnce } from '@/core/server/once';

import { useUnderway } from './quickWrites';

/**
 * Hands the user a file, which the club may have to write first. Whoever leaves meanwhile gets it all the same, or is told
 * by `onError`; whoever comes back finds by the `name` what is still `underway`.
 */
export function useDownload<Input = void>(
  name: string,
  download: (input: Input) => Promise<void>,
  onError: (failure: Error) => void,
  busyLabel?: string,
) {
  const mutationKey = ['download', name];
  const { mutate } = useMutationOnce({
    mutationKey,
    mutationFn: download,
    onError,
    meta: { busyLabel, isEntry: false, refetches: [] },
  });
  const underway = useUnderway<Input>(mutationKey);
  return { mutate, underway, isPending: underway.length > 0 };
}
