import { View } from 'react-native';

import type { MedalType } from '@/core/words/medals';
import { spoken } from '@/i18n/inOneLine';
import { heardAs, Text } from '@/shell/uiKit';
import { radius, themedStyleSheet } from '@/theme';

import { medalPalette } from '../medals';
import { MedalBadge } from '../parts/MedalBadge';

interface Props {
  medal: MedalType | null;
  count: number;
  label: string;
  selected: boolean;
}

const PLATE = 36;
const TIP = 8;
export const PIN_HEIGHT = PLATE + TIP;

export function TrophyPin({ medal, count, label, selected }: Props) {
  return (
    <View {...heardAs(spoken([label, `${count}`]))} style={styles.pin}>
      <View style={[styles.plate, selected && { borderWidth: 2, borderColor: medalPalette(medal).color }]}>
        <MedalBadge medal={medal} size={22} count={count} />
        {label !== '' && (
          <Text size="caption" weight="bold" numberOfLines={1} maxFontSizeMultiplier={1} style={styles.label}>
            {label}
          </Text>
        )}
      </View>
      <View style={styles.tip} />
    </View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  pin: { alignItems: 'center', height: PIN_HEIGHT },
  plate: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: PLATE,
    maxWidth: 160,
    paddingHorizontal: 7,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.pill,
    backgroundColor: palette.surface,
    ...shadows.card,
  },
  label: { flexShrink: 1, marginEnd: 3 },
  // Covers the line below the plate.
  tip: {
    width: 0,
    height: 0,
    marginTop: -1,
    borderStartWidth: 6,
    borderEndWidth: 6,
    borderTopWidth: TIP + 1,
    borderStartColor: 'transparent',
    borderEndColor: 'transparent',
    borderTopColor: palette.surface,
  },
}));
