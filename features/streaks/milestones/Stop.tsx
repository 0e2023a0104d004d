import { View } from 'react-native';

import type { StreakMilestone } from '@/data/loyalty/streak';
import { localised } from '@/i18n/localised';
import { inOneLine } from '@/i18n/inOneLine';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { localNumber, shortDate } from '../format';
import { AccentFill } from '../look/AccentFill';
import { StreakCard } from '../look/StreakCard';

interface Props {
  stop: StreakMilestone;
  state: 'reached' | 'next' | 'coming';
  last: boolean;
}

const detailOf = ({ bonusPoints, rewardId, description }: StreakMilestone, t: Translate): string =>
  inOneLine([
    bonusPoints > 0 && t('streaks.milestones.bonus', { points: localNumber(bonusPoints) }),
    rewardId !== null && t('streaks.milestones.grantsReward'),
  ]) || description;

export function Stop({ stop, state, last }: Props) {
  const { t } = useTranslation();
  const coming = state === 'coming';
  const ink = coming ? colors.muted : colors.ink;
  const icons = { reached: colors.green, next: colors.accentInk, coming: colors.faint };
  const detail = detailOf(stop, t);
  return (
    <View accessible style={styles.stop}>
      <View style={styles.rail}>
        {state === 'reached' ? (
          <AccentFill style={styles.dot} />
        ) : (
          <View style={[styles.dot, styles[state]]} />
        )}
        {!last && <View style={[styles.line, state === 'reached' && styles.walked]} />}
      </View>
      <View style={styles.body}>
        <View style={styles.day}>
          <Text size="small" weight="extrabold" tracking={0.6} color={ink}>
            {t('streaks.milestones.day', { day: stop.dayNumber }).toUpperCase()}
          </Text>
          {state === 'next' && (
            <AccentFill style={styles.mark}>
              <Text size="micro" weight="extrabold" color={colors.onGold}>
                {t('streaks.milestones.nextUp').toUpperCase()}
              </Text>
            </AccentFill>
          )}
        </View>
        <StreakCard style={[styles.card, state === 'next' && styles.nextCard, coming && styles.quiet]}>
          <Icon name={coming ? 'lock' : 'flag'} size={20} color={icons[state]} />
          <View style={styles.words}>
            <Text weight="extrabold" color={ink}>
              {localised(stop.title, stop.titleAr)}
            </Text>
            {detail ? (
              <Text size="small" color={colors.muted}>
                {detail}
              </Text>
            ) : null}
            {stop.achieved && stop.awardedAt && (
              <Text size="caption" color={colors.muted}>
                {t('streaks.milestones.awardedOn', { date: shortDate(stop.awardedAt) })}
              </Text>
            )}
          </View>
        </StreakCard>
      </View>
    </View>
  );
}

const DOT = 16;
const styles = themedStyleSheet((palette) => ({
  stop: { flexDirection: 'row', gap: 12 },
  rail: { alignItems: 'center', width: DOT },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  next: { borderWidth: 2.5, borderColor: palette.gold, backgroundColor: palette.surface },
  coming: { backgroundColor: palette.borderSoft },
  line: { flex: 1, width: 2, minHeight: 36, backgroundColor: palette.borderSoft },
  walked: { backgroundColor: palette.gold },
  body: { flex: 1, gap: 7, paddingBottom: 16 },
  day: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: DOT },
  mark: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: radius.pill },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderWidth: 1.5,
    borderColor: 'transparent',
  },
  nextCard: { borderColor: palette.gold },
  quiet: { backgroundColor: palette.canvasAlt },
  words: { flex: 1, gap: 2 },
}));
