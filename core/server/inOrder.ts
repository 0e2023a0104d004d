import { whileUserStays } from '@/core/session/userChange';

const last = new Map<string, Promise<unknown>>();

/** Runs the writes to one record in series: in a race the older one could win. */
export async function inOrder<Answer>(record: string, write: () => Promise<Answer>): Promise<Answer> {
  const before = last.get(record) ?? Promise.resolve();
  // What the last user left waiting isn't sent by the next.
  const mine = whileUserStays(before.catch(() => {})).then(write);
  last.set(record, mine);
  try {
    return await mine;
  } finally {
    if (last.get(record) === mine) last.delete(record);
  }
}
