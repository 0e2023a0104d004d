import { use, useEffect, useRef } from 'react';
import type { ViewProps } from 'react-native';
import { View } from 'react-native';

import { useReducedMotion } from '@/platform/motion';
import { HeldRow } from '@/ui/base/HeldRow';
import { changeGround, ignoreDouble } from '@/ui/base/strayTap';

import { SightContext } from './sight';

interface Props extends ViewProps {
  /** Whether it is unfolded, or with what. Left out for what is there only while it is open: an editor, a question. */
  open?: boolean | string | null;
}

/** What opens inside a page comes into sight, and isn't left under the tab bar, the keyboard or the header. */
export function InSight({ open, ...props }: Props) {
  const sight = use(SightContext);
  const still = useReducedMotion();
  const view = useRef<View>(null);
  const now = open === undefined ? true : open;
  const before = useRef(open === undefined ? false : open);
  useEffect(() => {
    if (before.current === now) return;
    before.current = now;
    if (view.current) sight?.bringIn(view.current, !!now, !still);
  }, [now, sight, still]);
  useEffect(() => {
    // What was unfolded may be folded again at once.
    if (open !== undefined) return;
    // A question may come to where its button was, and when it goes what lies below takes its place.
    changeGround(view.current ?? undefined);
    return ignoreDouble;
  }, [open]);
  // What it shows may have to be read first.
  return (
    <>
      {!!now && <HeldRow />}
      <View ref={view} onLayout={() => view.current && sight?.keepIn(view.current)} {...props} />
    </>
  );
}
