import { AccessibilityInfo } from 'react-native';

/**
 * Says something to those who hear the screen, wherever they are on it. An iPhone speaks of itself when a dialog closes
 * or a screen opens, and would drop what doesn't wait for that.
 */
export const announce = (text: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
