import { View } from 'react-native';

import { MEDAL_TYPES } from '@/core/words/medals';
import type { MedalCounts } from '@/core/words/medals';
import { useTranslation } from '@/i18n/useTranslation';
import { BrandGround, IconButton, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { MedalCount } from '../parts/MedalCount';

interface Props {
  /** Absent until they are known: none isn't nothing. */
  counts: MedalCounts | undefined;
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
            {counts
              ? t('trophyTrail.map.medalTotal', { count: counts.Gold + counts.Silver + counts.Bronze })
              : '—'}
          </Text>
          <Text size="small" color={colors.onBrandMuted} numberOfLines={1}>
            {counts ? t('trophyTrail.map.placesCount', { count: places }) : '—'}
          </Text>
          <View style={styles.legend}>
            {MEDAL_TYPES.map((medal) => (
              <MedalCount key={medal} medal={medal} count={counts?.[medal] ?? '—'} color={colors.onBrand} />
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
