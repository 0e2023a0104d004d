import { View } from 'react-native';

import { useShownMonth } from '@/core/dates/useShown';
import { usePlayerCalendar } from '@/data/player-calendar/hooks';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { CountTile, CountTiles, MonthNav, Pill, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { Report } from '../parts/Report';
import { Section } from '../parts/Section';
import { DayCard } from './DayCard';

/** When and what the player trains, month by month. */
export function CalendarTab({ playerId }: { playerId: string }) {
  const { t } = useTranslation();
  const [{ month, year }, show] = useShownMonth();
  const calendar = usePlayerCalendar(playerId, month, year);
  return (
    <>
      <View style={styles.month}>
        <Text weight="extrabold">{t('athletes.calendar.month')}</Text>
        <MonthNav
          tone="surface"
          month={month}
          year={year}
          onChange={(next, ofYear) => show({ month: next, year: ofYear })}
        />
      </View>
      <Report query={calendar}>
        {({ totalDays, totalSessions, sports, days }) => (
          <>
            <CountTiles>
              <CountTile icon="calendar_month" label={t('athletes.calendar.totalDays')} value={totalDays} />
              <CountTile
                icon="event"
                tone="warning"
                label={t('athletes.calendar.totalSessions')}
                value={totalSessions}
              />
            </CountTiles>
            <Section icon="sports" title={t('athletes.calendar.sports')} count={sports.length}>
              <View style={styles.sports}>
                {sports.map(({ name, sessions }, index) => (
                  <Pill
                    key={index}
                    icon="sports_soccer"
                    label={inOneLine([name, String(sessions)])}
                    color={colors.brandInk}
                    background={colors.tintNavy}
                  />
                ))}
              </View>
            </Section>
            <Section icon="calendar_month" title={t('athletes.calendar.schedule')} count={days.length}>
              {days.map((day, index) => (
                <DayCard key={index} {...day} />
              ))}
            </Section>
          </>
        )}
      </Report>
    </>
  );
}

const styles = themedStyleSheet(() => ({
  month: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  sports: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
}));
