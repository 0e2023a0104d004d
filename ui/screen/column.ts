import type { ViewStyle } from 'react-native';
import { useWindowDimensions } from 'react-native';

const WIDEST = 720;

/** On tablets and computers a screen keeps to a column in the middle: lines stay short enough to be read. */
export const column: ViewStyle = { alignSelf: 'center', width: '100%', maxWidth: WIDEST };

/** From edge to edge of that column. */
export const useColumnWidth = (): number => Math.min(useWindowDimensions().width, WIDEST);
