import { useThemeTransition } from '@/theme/themeTransition';

import { Reveal } from './Reveal';

/** Lies over all screens while the appearance changes. */
export function ThemeTransitionOverlay() {
  const transition = useThemeTransition();
  return transition && <Reveal key={transition.id} {...transition} />;
}
