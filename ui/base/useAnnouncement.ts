import { useEffect } from 'react';

import { announce } from '@/platform/announce';

/** Reads out what has come onto the screen unasked: nobody who only hears it would go and look. */
export function useAnnouncement(text?: string | false | null): void {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
