import type { StyleProp, ViewStyle } from 'react-native';

export interface PictureProps {
  /** Where a photo is, or one of the app's own pictures. */
  source: string | number | null | undefined;
  contentFit: 'cover' | 'contain';
  onLoad?: () => void;
  onError?: () => void;
  /** What it shows. Without it the picture is decoration, which nobody wants to have read out. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** Photos come from afar, and appear softly. */
export const FADE = 150;
