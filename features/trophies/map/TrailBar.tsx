import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';
import { BrandGround } from '@/ui/surface/BrandGround';

import { MEDAL_TYPES, medalLabel } from '../medals';
import type { MedalCounts } from '../medals';
import { MedalDot } from '../parts/MedalTally';

interface Props {
  counts: MedalCounts;
  places: number;
  activeFilters: number;
  onFilter: () => void;
}

/** What the map shows, in figures. */
export function TrailBar({ counts, places, activeFilters, onFilter }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.raised}>
      <BrandGround style={styles.bar}>
        <View style={styles.words}>
          <Text size="micro" weight="extrabold" tracking={1.5} color={colors.gold} numberOfLines={1}>
            {t('trophyTrail.map.eyebrow').toUpperCase()}
          </Text>
          <Text size="heading" weight="extrabold" color={colors.onBrand} accessibilityRole="header">
            {t('trophyTrail.map.medalTotal', { count: counts.Gold + counts.Silver + counts.Bronze })}
          </Text>
          <Text size="small" color={colors.onBrandMuted} numberOfLines={1}>
            {t('trophyTrail.map.placesCount', { count: places })}
          </Text>
          <View style={styles.legend}>
            {MEDAL_TYPES.map((medal) => (
              <View
                key={medal}
                accessible
                accessibilityLabel={`${counts[medal]} ${medalLabel(medal, t)}`}
                style={styles.medal}
              >
                <MedalDot medal={medal} />
                <Text size="small" weight="bold" color={colors.onBrand}>
                  {counts[medal]}
                </Text>
              </View>
            ))}
          </View>
        </View>
        <View>
          <IconButton
            icon="tune"
            label={t('trophyTrail.filters.title')}
            onPress={onFilter}
            rounded={radius.md}
            color={colors.onBrand}
            background={colors.brandFillStrong}
          />
          {activeFilters > 0 && (
            <View style={styles.badge}>
              <Text size="micro" weight="extrabold" color={colors.onGold}>
                {activeFilters}
              </Text>
            </View>
          )}
        </View>
      </BrandGround>
    </View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  raised: { borderRadius: radius.xxl, backgroundColor: palette.navy, ...shadows.nav },
  bar: { flexDirection: 'row', gap: 12, padding: 14, borderRadius: radius.xxl },
  words: { flex: 1, gap: 2 },
  legend: { flexDirection: 'row', gap: 14, marginTop: 4 },
  medal: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  badge: {
    position: 'absolute',
    top: -5,
    end: -5,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    backgroundColor: palette.gold,
    pointerEvents: 'none',
  },
}));
