/** How many milliseconds a phone takes at most to see that it has no connection. */
const AT_ONCE = 100;
const OFFLINE = /Unable to resolve host|The Internet connection appears to be offline/;

/**
 * Asked before a request goes out; the result tells of its failure whether it never left the phone. Later the same words
 * may stand at the end of a second try, and the first has arrived.
 */
export function beforeSending(): (failure: unknown) => boolean {
  const begun = Date.now();
  return (failure) => Date.now() - begun < AT_ONCE && OFFLINE.test(String(failure));
}
