import type { SyntheticEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { addressOf, FADE } from './Picture.types';
import type { PictureProps } from './Picture.types';

/** As light as the browser has it: a long list has a photo in every row. */
export function Picture({ source, contentFit, onLoad, onError, label = '', style }: PictureProps) {
  const isPhoto = typeof source === 'string';
  const appear = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    if (isPhoto) currentTarget.animate({ opacity: [0, 1] }, FADE);
    currentTarget.style.opacity = '1';
    onLoad?.();
  };
  return (
    <View style={[styles.frame, style]}>
      {source != null && (
        <img
          // The last photo must not stand there until the next one has come.
          key={String(source)}
          src={String(addressOf(source))}
          alt={label}
          // The app's own are small, and may stand in the first frame.
          decoding={isPhoto ? 'async' : 'sync'}
          draggable={false}
          onLoad={appear}
          onError={onError}
          // A busy browser shows a photo before it tells, and the photo would go once more to come slowly.
          style={{ width: '100%', height: '100%', objectFit: contentFit, opacity: isPhoto ? 0 : 1 }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
