import { Image } from 'expo-image';
import type { ImageProps } from 'expo-image';

interface Props extends Omit<ImageProps, 'accessible' | 'accessibilityLabel' | 'alt'> {
  /** What it shows. Without it the picture is decoration, which nobody wants to have read out. */
  label?: string;
}

/** Every picture of the app. */
export const Picture = ({ label = '', ...image }: Props) => (
  <Image {...image} accessible={label !== ''} accessibilityLabel={label} />
);
