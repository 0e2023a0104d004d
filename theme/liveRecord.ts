/**
 * A record or list whose every read is answered by the record that holds at that moment. Its entries are
 * accessors and not a proxy: so it can be listed, spread and handed to native code like any plain one.
 * Its names are those of the first record.
 */
export function liveRecord<T extends object>(current: () => T): T {
  const first = current();
  const view = (Array.isArray(first) ? [] : {}) as T;
  for (const name of Object.keys(first) as (keyof T)[]) {
    Object.defineProperty(view, name, { enumerable: true, get: () => current()[name] });
  }
  return view;
}
