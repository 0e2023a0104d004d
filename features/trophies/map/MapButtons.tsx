import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { MedalBadge } from '../parts/MedalBadge';

interface Props {
  /** Absent while there is nothing to fit, and no line to draw. */
  onFit?: () => void;
  trail?: { on: boolean; onToggle: () => void };
  /** How many wins the list has. */
  count: number;
  onList: () => void;
}

/** Along the lower edge of the map. */
export function MapButtons({ onFit, trail, count, onList }: Props) {
  const { t } = useTranslation();
  const look = ({ pressed }: { pressed: boolean }) => [styles.button, pressed && styles.pressed];
  const ink = trail?.on ? colors.onGold : colors.brandInk;
  return (
    <View style={styles.row}>
      {onFit && (
        <Pressable
          onPress={onFit}
          accessibilityRole="button"
          accessibilityLabel={t('trophyTrail.map.recentre')}
          style={look}
        >
          <Icon name="my_location" size={20} color={colors.brandInk} />
        </Pressable>
      )}
      {trail && (
        <Pressable
          onPress={trail.onToggle}
          accessibilityRole="switch"
          accessibilityLabel={t('trophyTrail.map.trailToggle')}
          aria-checked={trail.on}
          style={(state) => [look(state), trail.on && styles.on]}
        >
          <Icon name={trail.on ? 'timeline' : 'linear_scale'} size={20} color={ink} />
          <Text size="small" weight="extrabold" color={ink}>
            {t('trophyTrail.map.trail')}
          </Text>
        </Pressable>
      )}
      {count > 0 && (
        <Pressable onPress={onList} accessibilityRole="button" style={(state) => [look(state), styles.list]}>
          <MedalBadge medal="Gold" size={22} />
          <Text size="small" weight="extrabold" numberOfLines={2} style={styles.label}>
            {t('trophyTrail.map.viewAll', { count })}
          </Text>
          <Icon name="expand_less" size={20} color={colors.mutedAlt} />
        </Pressable>
      )}
    </View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  row: { flexDirection: 'row', gap: 8, pointerEvents: 'box-none' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    minWidth: 44,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: palette.borderSoft,
    borderRadius: radius.pill,
    backgroundColor: palette.surface,
    ...shadows.lifted,
  },
  on: { borderColor: palette.gold, backgroundColor: palette.gold },
  list: { flexShrink: 1, marginStart: 'auto' },
  label: { flexShrink: 1 },
  pressed: { opacity: 0.82 },
}));
