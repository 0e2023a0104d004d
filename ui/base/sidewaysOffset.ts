import { Platform } from 'react-native';

import { isLayoutRTL } from '@/platform/layoutDirection';

/**
 * Scroll views measure from the left, phones and browsers with different zeros when a strip begins at the right.
 * Turns a distance from the strip's beginning into such an offset, and an offset into the distance.
 *
 * @param furthest The width of the content without that of the view.
 */
export function sidewaysOffset(offset: number, furthest: number): number {
  if (!isLayoutRTL()) return offset;
  return Platform.OS === 'web' ? -offset : furthest - offset;
}
