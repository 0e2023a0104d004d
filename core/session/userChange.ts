// Phones are handed on. What one user has begun must not go on in the name of the next: not the second step of a
// write, not a late answer, not a file that opens by itself.

import { AbortError } from '@/core/abort';
import { watchers } from '@/core/watchers';

const { watch, tell } = watchers();

export const userChanged = tell;

/** Tells modules that hold something of the user when somebody else is next. */
export const onUserChange = watch;

/** Ends as the work does, or with an `AbortError` as soon as somebody else uses the app. */
export function whileUserStays<Result>(work: Promise<Result>): Promise<Result> {
  return new Promise<Result>((resolve, reject) => {
    const unwatch = onUserChange(() => reject(new AbortError('Somebody else uses the app now.')));
    void work.then(resolve, reject).finally(unwatch);
  });
}
