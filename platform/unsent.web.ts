/** Asked before a request goes out; the result tells of its failure whether it never left the browser. */
export function beforeSending(): () => boolean {
  const wasOffline = !navigator.onLine;
  return () => wasOffline && !navigator.onLine;
}
