import type { ViewStyle } from 'react-native';
import { useWindowDimensions } from 'react-native';

const WIDEST = 720;

/** The column in the middle that a screen keeps to on tablets and computers: lines stay short enough to be read. */
export const column: ViewStyle = { alignSelf: 'center', width: '100%', maxWidth: WIDEST };

/** How wide that column is. */
export const useColumnWidth = (): number => Math.min(useWindowDimensions().width, WIDEST);

/** The smallest phones, where less fits beside each other. */
export const useIsNarrow = (): boolean => useColumnWidth() < 345;
