/*
 * Checks how `path` encodes inserted ids and which of them it refuses.
 */
import '@/i18n/testing';

import { path } from './path';

test('an id never becomes another address', () => {
  expect(path`/teams/${7}/players/${'a/../b?c#d é'}/`).toBe('/teams/7/players/a%2F..%2Fb%3Fc%23d%20%C3%A9/');
  for (const id of ['', '.', '..']) expect(() => path`/teams/${id}/delete/`).toThrow('no record');
  // Past the question mark an empty value moves nothing, so it is kept.
  expect(path`/sports/?id=${''}&name=${'A&B'}`).toBe('/sports/?id=&name=A%26B');
});
