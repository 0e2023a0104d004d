import { View } from 'react-native';

import { themedStyleSheet } from '@/theme';

/** Which of several pictures is seen. */
export const Dots = ({ count, page }: { count: number; page: number }) => (
  <View aria-hidden style={styles.dots}>
    {Array.from({ length: count }, (_, place) => (
      <View key={place} style={[styles.dot, place === page && styles.current]} />
    ))}
  </View>
);

const styles = themedStyleSheet((palette) => ({
  dots: {
    position: 'absolute',
    bottom: 10,
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 5,
    pointerEvents: 'none',
  },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: palette.onBrandMuted },
  current: { width: 14, backgroundColor: palette.onBrand },
}));
