import { StyleSheet } from 'react-native';

import { Picture } from '@/shell/uiKit';

import { Scenery, sceneOf } from './Scenery';

interface Props {
  /** An address, or the name of a picture that the app draws itself. */
  image: string;
  /** All of it, instead of as much as fills the place. */
  whole?: boolean;
  onError?: () => void;
}

/** Fills its parent. */
export function NewsPicture({ image, whole = false, onError }: Props) {
  const scene = sceneOf(image);
  if (scene) return <Scenery scene={scene} />;
  const fit = whole ? 'contain' : 'cover';
  return <Picture source={image} contentFit={fit} onError={onError} style={StyleSheet.absoluteFill} />;
}
