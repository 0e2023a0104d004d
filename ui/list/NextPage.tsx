import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BrandLoader } from '@/ui/screen/BrandLoader';
import { SightContext } from '@/ui/screen/sight';
import { ErrorState } from '@/ui/state/ErrorState';

import type { NextPage as Props } from './listing';

/** In screens: far enough for the rows to be there before the user is. */
const AHEAD = 2;

/** Stands at the end of what has been read, and has the next page read when the user comes near. */
export function NextPage({ isReading, error, read }: Props) {
  const sight = use(SightContext);
  const place = useRef<View>(null);
  const [isSeen, setSeen] = useState(!sight);
  const readNext = useEffectEvent(read);
  const isWaiting = !isReading && !error;
  useEffect(() => {
    if (!place.current) return;
    if (!sight) return void (isWaiting && readNext());
    return sight.watch(place.current, (away) => {
      setSeen(away === 0);
      if (isWaiting && away < AHEAD) readNext();
    });
  }, [isWaiting, sight]);
  return (
    <View ref={place} style={styles.place}>
      {error ? (
        <ErrorState compact error={error} onRetry={read} />
      ) : (
        isReading && isSeen && <BrandLoader size={42} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ place: { minHeight: 62, justifyContent: 'center' } });
