/** What the user has changed of stored records, and the club hasn't answered yet. */
const underway = new Set<Promise<unknown>>();

export function asChange<Answer>(write: Promise<Answer>): Promise<Answer> {
  const ended: Promise<unknown> = write.then(
    () => underway.delete(ended),
    () => underway.delete(ended),
  );
  underway.add(ended);
  return write;
}

/** Avoids a race: what is read to be written back would undo the user's own changes if it came from before them. */
export async function afterChanges<Data>(read: () => Promise<Data>): Promise<Data> {
  await Promise.all(underway);
  return read();
}
