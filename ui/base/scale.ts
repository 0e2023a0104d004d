import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** Taken once at the start: turning the phone or resizing the window changes nothing. */
export const scaleRatio = Math.min(Math.max(Math.min(width, height) / 390, 0.85), 1.15);

/** A size drawn for a phone 390 points wide, for the phone at hand. */
export const scale = (size: number): number => Math.round(size * scaleRatio);

/** The same, moving only a part of the way: half of it unless told. */
export const ms = (size: number, factor = 0.5): number =>
  Math.round(size + (size * scaleRatio - size) * factor);
