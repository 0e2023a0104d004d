import { View } from 'react-native';

import { Text } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { isShared } from '../occupancy/freeGaps';

interface Props {
  /** Places side by side. */
  capacity: number;
  taken: number;
  freeColor: string;
  takenColor: string;
  textColor?: string;
}

const MAX_DOTS = 5;

/** How many places of a shared hour are taken, at a glance. */
export function CapacityDots({ capacity, taken, freeColor, takenColor, textColor = freeColor }: Props) {
  if (!isShared(capacity)) return null;
  if (capacity > MAX_DOTS) {
    return (
      <Text size="micro" weight="extrabold" color={textColor}>
        {`${Math.min(taken, capacity)}/${capacity}`}
      </Text>
    );
  }
  return (
    <View style={styles.dots}>
      {Array.from({ length: capacity }, (_, place) => (
        <View
          key={place}
          style={[
            styles.dot,
            place < taken
              ? { borderColor: takenColor, backgroundColor: takenColor }
              : { borderColor: freeColor },
          ]}
        />
      ))}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  dots: { flexDirection: 'row', gap: 3 },
  dot: { width: 6, height: 6, borderWidth: 1, borderRadius: 3 },
}));
