import { Platform } from 'react-native';

/** Has a control heard as a tab, and whether it is the one that shows. iPhones know buttons only. */
export const tabState = (selected: boolean) =>
  ({ accessibilityRole: Platform.OS === 'ios' ? 'button' : 'tab', 'aria-selected': selected }) as const;
