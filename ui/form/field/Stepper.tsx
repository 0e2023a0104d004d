/*
 * Draws a row of numbered dots joined by lines, each dot's look decided by comparing its place
 * with `current`. With three labels and a `current` of 1, the first dot has a check, the second a
 * highlighted 2 and the third a muted 3. A `current` equal to the number of labels checks them
 * all.
 */
import { View } from 'react-native';

import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  /**
   * Each label is its step's React key as well, so no two may be the same, even where `bare` hides
   * them.
   */
  labels: readonly string[];
  /** Whoever shows the step's name elsewhere leaves only the numbers here. */
  bare?: boolean;
  /** Counted from 0. */
  current: number;
}

/** How far one has come; it can't be pressed. */
export const Stepper = ({ labels, bare = false, current }: Props) => (
  <View aria-hidden style={styles.steps}>
    {labels.map((label, place) => (
      <View key={label} style={styles.step}>
        {place > 0 && <View style={[styles.line, place <= current && styles.walked]} />}
        <View style={[styles.dot, place === current && styles.here, place < current && styles.done]}>
          {place < current ? (
            <Icon name="check" size={15} color={colors.greenDeep} />
          ) : (
            <Text size="small" weight="extrabold" color={place === current ? colors.onBrand : colors.muted}>
              {place + 1}
            </Text>
          )}
        </View>
        {!bare && (
          <Text
            align="center"
            size="micro"
            weight={place === current ? 'extrabold' : 'medium'}
            color={place === current ? colors.ink : colors.muted}
          >
            {label}
          </Text>
        )}
      </View>
    ))}
  </View>
);

const styles = themedStyleSheet((palette) => ({
  steps: { flexDirection: 'row', marginTop: 12, marginBottom: 4 },
  step: { flex: 1, alignItems: 'center', gap: 5 },
  // From the dot before to this one, and not over them.
  line: {
    position: 'absolute',
    top: 14,
    start: '-50%',
    end: '50%',
    height: 2,
    marginHorizontal: 19,
    backgroundColor: palette.borderSoft,
  },
  walked: { backgroundColor: palette.green },
  dot: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: palette.canvasAlt,
  },
  here: { backgroundColor: palette.navy },
  done: { backgroundColor: palette.tintGreen },
}));
