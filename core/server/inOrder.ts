import { whileUserStays } from '@/core/session/userChange';

const last = new Map<string, Promise<unknown>>();

/** Reads what will be written back, once the writes to that record have ended. */
export async function afterWritesTo<Data>(record: string, read: () => Promise<Data>): Promise<Data> {
  await last.get(record)?.catch(() => {});
  return read();
}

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
