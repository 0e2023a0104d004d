import type { StyleProp, ViewStyle } from 'react-native';

import { API_URL } from '@/core/config';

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

/** Clubs may name a photo by its place on their server alone. The app's own pictures are no texts. */
export const addressOf = (source: PictureProps['source']) =>
  typeof source === 'string' && /^\/(?!\/)/.test(source) ? API_URL + source : source;
