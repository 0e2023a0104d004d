import { Children, createContext, use } from 'react';
import { Pressable, View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { toneColors } from '@/ui/sheet/tones';
import type { Tone, ToneColors } from '@/ui/sheet/tones';
import { Skeleton } from '@/ui/state/Skeleton';
import { Card } from '@/ui/surface/Card';
import { IconChip } from '@/ui/surface/IconChip';
import { heardAs } from '@/ui/base/heardAs';

interface Props {
  icon: IconName;
  label: string;
  value: string | number;
  /** Says more of what is counted. */
  detail?: string;
  tone?: Tone;
  /** Colours that stand for something themselves, such as a medal's. */
  look?: ToneColors;
  loading?: boolean;
  /** Opens what is counted. */
  onPress?: () => void;
}

/** One figure of several in a wrapping row, up to three beside each other. */
export function CountTile({ icon, label, value, detail, tone, look, loading = false, onPress }: Props) {
  const { color, background } = look ?? toneColors(tone);
  const place = [styles.place, use(InPairs) && styles.half];
  const tile = (
    <Card bordered={false} padding={12} style={styles.tile}>
      <IconChip name={icon} size={30} rounded={9} color={color} background={background} />
      {loading ? (
        <Skeleton width={44} height={20} label={label} />
      ) : (
        <Text size="figure" weight="extrabold" numberOfLines={1} adjustsFontSizeToFit>
          {value}
        </Text>
      )}
      <Text size="micro" weight="bold" color={colors.muted} numberOfLines={2}>
        {label.toUpperCase()}
      </Text>
      {detail && (
        <Text size="caption" weight="semibold" color={color} numberOfLines={1}>
          {detail}
        </Text>
      )}
    </Card>
  );
  const spoken = `${label}: ${value}`;
  if (!onPress) {
    return (
      <View {...(!loading && heardAs(spoken))} style={place}>
        {tile}
      </View>
    );
  }
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={spoken}
      style={({ pressed }) => [place, pressed && styles.pressed]}
    >
      {tile}
    </Pressable>
  );
}

const InPairs = createContext(false);

/** Where such tiles stand. Four of them make two rows of two. */
export function CountTiles({ children }: { children: React.ReactNode }) {
  return (
    <InPairs value={Children.toArray(children).length === 4}>
      <View style={styles.row}>{children}</View>
    </InPairs>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  // Three share a row also on a narrow phone.
  place: { flexGrow: 1, flexBasis: '28%', minWidth: 84 },
  half: { flexBasis: '45%' },
  tile: { flex: 1, gap: 6 },
  pressed: { opacity: 0.82 },
}));
