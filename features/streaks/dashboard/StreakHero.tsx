import { Pressable, View } from 'react-native';

import type { LoyaltyStreak } from '@/data/loyalty/streak';
import { localised } from '@/i18n/localised';
import { useTranslation } from '@/i18n/useTranslation';
import { heardAs, scale, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet, withAlpha } from '@/theme';

import { shortDate } from '../format';
import { Embers, FlameGlow } from '../look/Fire';
import { Flame } from '../look/Flame';

const DAYS_SIZE = scale(76);

/** The flame with the days that it has burnt, and what is to be said of them. */
export function StreakHero({ streak }: { streak: LoyaltyStreak }) {
  const { t } = useTranslation();
  const wayTo = useWayTo({ evenClosed: true });
  const { currentStreak, longestStreak, streakStartedOn, currentTier } = streak;
  const burns = streak.state === 'active';
  return (
    <View style={styles.hero}>
      {burns && <Embers width={scale(150)} height={scale(110)} />}
      <View {...heardAs(`${currentStreak} ${t('streaks.dashboard.dayStreak')}`)}>
        <View style={styles.stage}>
          <FlameGlow size={scale(186)} dim={!burns} />
          <Flame width={scale(152)} height={scale(186)} dim={!burns} animated={burns} />
          <Text size={DAYS_SIZE} weight="extrabold" style={styles.days}>
            {String(currentStreak)}
          </Text>
        </View>
        <Text align="center" size="heading" weight="extrabold">
          {t('streaks.dashboard.dayStreak')}
        </Text>
      </View>
      <Text align="center" size="small" color={colors.muted}>
        {t('streaks.dashboard.checkInDaily')}
      </Text>
      <View style={styles.facts}>
        <Fact
          value={shortDate(streakStartedOn) || t('streaks.dashboard.noDate')}
          label={t('streaks.dashboard.started')}
        />
        <View style={styles.rule} />
        <Fact
          value={currentTier ? localised(currentTier.name, currentTier.nameAr) : t('streaks.noTier')}
          label={t('streaks.dashboard.currentTier')}
          onPress={wayTo('/streak-badges')}
        />
        <View style={styles.rule} />
        <Fact value={String(longestStreak)} label={t('streaks.dashboard.maxStreak')} />
      </View>
    </View>
  );
}

interface FactProps {
  value: string;
  label: string;
  onPress?: () => void;
}

const Fact = ({ value, label, onPress }: FactProps) => (
  <Pressable
    accessible
    onPress={onPress}
    disabled={!onPress}
    accessibilityRole={onPress && 'button'}
    style={({ pressed }) => [styles.fact, pressed && styles.pressed]}
  >
    <Text
      align="center"
      weight="extrabold"
      color={onPress ? colors.accentInk : colors.ink}
      // A date has nowhere to break.
      numberOfLines={value.includes(' ') ? undefined : 1}
      adjustsFontSizeToFit={!value.includes(' ')}
    >
      {value}
    </Text>
    <Text align="center" size="caption" color={colors.muted}>
      {label}
    </Text>
  </Pressable>
);

const styles = themedStyleSheet((palette) => ({
  hero: { alignItems: 'center', gap: 4 },
  stage: {
    width: scale(240),
    height: scale(212),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Over the foot of the flame.
  days: {
    position: 'absolute',
    bottom: -scale(8),
    textShadowColor: withAlpha(palette.surface, 0.75),
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 10,
  },
  facts: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  fact: { flex: 1, justifyContent: 'center', gap: 2, minHeight: 44, paddingHorizontal: 4 },
  rule: { width: 1, height: 28, backgroundColor: palette.border },
  pressed: { opacity: 0.7 },
}));
