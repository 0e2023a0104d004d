import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useScreenInView } from '@/core/screenInView';

import { Picture } from './Picture';

/**
 * A club's pictures without those that are gone from its server, so that nothing is laid out for them. What `again` draws
 * beside them takes no room, and brings those back for which only the connection had failed.
 */
export function useFound(pictures: readonly string[]) {
  const inView = useScreenInView();
  const [gone, setGone] = useState<readonly string[]>([]);
  const without = (picture: string) => (all: readonly string[]) => all.filter((one) => one !== picture);
  return {
    found: pictures.filter((picture) => !gone.includes(picture)),
    miss: (picture: string) => setGone((before) => [...without(picture)(before), picture]),
    again:
      inView &&
      gone.map((picture) => (
        <Picture
          key={picture}
          source={picture}
          contentFit="cover"
          onLoad={() => setGone(without(picture))}
          style={styles.unseen}
        />
      )),
  };
}

const styles = StyleSheet.create({ unseen: { position: 'absolute', width: 1, height: 1, opacity: 0 } });
