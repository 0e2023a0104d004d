import { onUserChange } from '@/core/session/userChange';

const last = new Map<string, Promise<unknown>>();
// What the last user left waiting never ends, and the next must not wait for it.
onUserChange(() => last.clear());

/** Two writes to one record must not overtake each other on the way. */
export async function inOrder<Answer>(record: string, write: () => Promise<Answer>): Promise<Answer> {
  const before = last.get(record) ?? Promise.resolve();
  const mine = before.catch(() => {}).then(write);
  last.set(record, mine);
  try {
    return await mine;
  } finally {
    if (last.get(record) === mine) last.delete(record);
  }
}
