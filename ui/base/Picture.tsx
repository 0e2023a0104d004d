import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

import { addressOf, FADE } from './Picture.types';
import type { PictureProps } from './Picture.types';

/** Every picture of the app. */
export const Picture = ({ source, label = '', style, ...picture }: PictureProps) => (
  <Image
    {...picture}
    source={addressOf(source)}
    {...(typeof source === 'string' && { recyclingKey: source, transition: FADE })}
    accessible={label !== ''}
    accessibilityLabel={label}
    style={style as StyleProp<ImageStyle>}
  />
);
