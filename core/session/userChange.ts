// Phones are handed on. What one user has begun must not go on in the name of the next: not the second step of a
// write, not a late answer, not a file that opens by itself.

import { watchers } from '@/core/watchers';

let changes = 0;
const { watch, tell } = watchers();

export function userChanged(): void {
  changes += 1;
  tell();
}

/** Tells modules that hold something of the user when somebody else is next. */
export const onUserChange = watch;

/** Ends as the work does, or never once somebody else uses the app: then nothing that waits for it goes on. */
export function whileUserStays<Result>(work: Promise<Result>): Promise<Result> {
  const begun = changes;
  return new Promise((resolve, reject) => {
    work.then(
      (result) => begun === changes && resolve(result),
      (failure) => begun === changes && reject(failure),
    );
  });
}
