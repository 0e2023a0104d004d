import { onUserChange } from '@/core/session/userChange';

/** What the user has changed of stored records, and the club hasn't answered yet. */
const underway = new Set<Promise<unknown>>();
onUserChange(() => underway.clear());

export function asChange<Answer>(write: Promise<Answer>): Promise<Answer> {
  const ended: Promise<unknown> = write.then(
    () => underway.delete(ended),
    () => underway.delete(ended),
  );
  underway.add(ended);
  return write;
}

/** For what is read to be written back: from before the user's own changes, it would undo them. */
export async function afterChanges<Data>(read: () => Promise<Data>): Promise<Data> {
  await Promise.all(underway);
  return read();
}
