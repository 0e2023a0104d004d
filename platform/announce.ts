import { AccessibilityInfo } from 'react-native';

/** Says something to those who hear the screen, wherever they are on it. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
