import { useSyncExternalStore } from 'react';

import { isAborted } from '@/core/abort';
import { onUserChange } from '@/core/session/userChange';
import { watchers } from '@/core/watchers';
import { tellFailure } from '@/ui/state/tellFailure';

/** By what it belongs to: a line that is closed must lose nothing, nor bring it to another post or person. */
const unsent = new Map<string, string>();
const { watch, tell } = watchers();
const keep = (place: string, text: string) => {
  unsent.set(place, text);
  tell();
};
onUserChange(() => unsent.clear());

/**
 * A line that is written and sent, as in a chat. It is free again at once; what the club refuses comes back into it,
 * before whatever has been typed since, and is told also to whoever has closed it.
 */
export function useUnsent(
  place: string,
  send: (text: string) => Promise<unknown>,
  failTitle: string,
  tell: typeof tellFailure = tellFailure,
) {
  const written = () => unsent.get(place) ?? '';
  const text = useSyncExternalStore(watch, written);
  return {
    text,
    type: (typed: string) => keep(place, typed),
    isReady: text.trim() !== '',
    submit: () => {
      // As they are now: the second tap of a nervous thumb finds them sent.
      const words = written().trim();
      if (!words) return;
      keep(place, '');
      send(words).catch((failure: unknown) => {
        if (isAborted(failure)) return;
        keep(place, [words, written()].filter(Boolean).join(' '));
        tell(failTitle, failure);
      });
    },
  };
}
