import type { ReactNode } from 'react';
import { createContext, use } from 'react';

/** How deep the headings here lie; the screen's title is the first. */
export const HeadingLevel = createContext(1);

/** What stands under a title. Its own headings come one level below it, so that nobody has to count. */
export function UnderHeading({ children }: { children: ReactNode }) {
  return <HeadingLevel value={use(HeadingLevel) + 1}>{children}</HeadingLevel>;
}
