/*
 * Draws the supervisor's sessions of a period: a sentence with the totals, then a strip with a
 * chip for each calendar day. Every chip joins the common look from dayChip with a tone and a
 * spoken label worked out here from that day's own counts. Pressing the card opens attendance,
 * while pressing a day opens the sheet for that date.
 */
import { View } from 'react-native';

import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { DayStrip, PressableCard, scale, Text } from '@/shell/uiKit';
import type { DayTone } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

import { dayChip } from '../landing/days';
import type { SessionDay, SupervisorLanding } from './records';

interface Props {
  landing: SupervisorLanding;
  /**
   * Sent along as team_id when a day is opened.
   */
  team: string;
}

/** How many sessions the coaches held, day by day. A day opens its attendance sheet. */
export function Sessions({ landing: { sessions, periodLabel }, team }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const { attended, total, missed } = sessions;
  // wayTo gives a handler or nothing. The strip below tries it with an empty date just to learn
  // whether there is a way at all, and without one its days get no press handler.
  const sheetOf = (date: string) => wayTo('/attendance', { tab: 'sheet', date, team_id: team });
  return (
    <PressableCard
      icon="calendar_month"
      title={t('dashboard.supervisorHome.sessionsTitle')}
      trailing={periodLabel}
      onPress={wayTo('/attendance')}
    >
      <View style={styles.body}>
        <Text size="small" weight="semibold" color={colors.muted}>
          {t('dashboard.supervisorHome.sessionsSummary', { attended, total, missed })}
        </Text>
        <DayStrip
          items={sessions.calendar.map((day) => ({
            ...dayChip(t, day),
            tone: toneOf(day),
            isSelected: false,
            a11yLabel: spokenDay(t, day),
          }))}
          onPressDay={sheetOf('') && ((date) => sheetOf(date)?.())}
        />
      </View>
    </PressableCard>
  );
}

/**
 * Counts the day's own sessions, not the period's: 2 attended and 1 missed are spoken as 2 of 3.
 */
function spokenDay(t: Translate, { attended, missed, ...day }: SessionDay): string {
  const date = longDate(day.date);
  const total = attended + missed;
  return total > 0
    ? t('dashboard.a11y.daySession', { date, attended, total })
    : t('dashboard.a11y.dayNoSession', { date });
}

/**
 * The order of the checks matters: a single missed session outweighs any number attended, so 4
 * attended and 1 missed is "danger". The server's status counts only on days with neither.
 */
function toneOf({ missed, attended, status }: SessionDay): DayTone {
  if (missed > 0) return 'danger';
  if (attended > 0) return 'good';
  return status === 'upcoming' ? 'upcoming' : 'neutral';
}

const styles = themedStyleSheet(() => ({ body: { gap: scale(10), marginTop: scale(10) } }));
