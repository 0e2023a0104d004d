import { monthKey } from '@/core/dates/months';
import { ATTENDANCE_QUERY_KEY } from '@/data/attendance/keys';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, CountTile, CountTiles, FigureBar, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { Insights } from '../parts/Insights';
import { MarkPill } from '../parts/MarkPill';
import { toPercent } from '../parts/percent';
import { Report } from '../parts/Report';
import { RowLine } from '../parts/RowLine';
import { Section } from '../parts/Section';
import { useReport } from '../reports';
import { toAttendance } from './records';

/** How reliably the player comes to training. */
export function AttendanceTab({ playerId }: { playerId: string }) {
  const { t } = useTranslation();
  const report = useReport('attendance', playerId, toAttendance, { under: ATTENDANCE_QUERY_KEY });
  return (
    <Report query={report}>
      {({ rate, present, absent, total, insights, months, days }) => (
        <>
          <CountTiles>
            <CountTile
              icon="event_available"
              label={t('athletes.attendance.rate')}
              value={rate}
              tone={toPercent(rate) >= 50 ? 'positive' : 'negative'}
            />
            <CountTile
              icon="check_circle"
              tone="positive"
              label={t('athletes.attendance.present')}
              value={present}
            />
            <CountTile icon="cancel" tone="negative" label={t('athletes.attendance.absent')} value={absent} />
            <CountTile icon="calendar_month" label={t('common.total')} value={total} />
          </CountTiles>
          <Insights rows={insights.map((text) => ({ text }))} />
          <Section icon="bar_chart" title={t('athletes.attendance.monthlyOverview')}>
            <Card style={styles.months}>
              {months.map(({ name, attended, total: held, percent }, index) => (
                <FigureBar
                  key={index}
                  label={monthName(name, t)}
                  value={percent}
                  text={`${attended}/${held}`}
                  color={colors.green}
                />
              ))}
              {months.length === 0 && <Text color={colors.muted}>{t('athletes.attendance.noSessions')}</Text>}
            </Card>
          </Section>
          <Section icon="fact_check" title={t('athletes.attendance.recentRecords')} count={days.length}>
            <Card padding={14}>
              {days.map(({ date, team, status }, index) => (
                <RowLine key={index} first={index === 0} title={longDate(date)} lines={[team]}>
                  <MarkPill status={status} />
                </RowLine>
              ))}
            </Card>
          </Section>
        </>
      )}
    </Report>
  );
}

/** "2026-03" is March 2026; other names stay. */
function monthName(month: string, t: Translate): string {
  const [, year, number] = /^(\d{4})-(\d\d)$/.exec(month) ?? [];
  return number ? `${t(`dates.months.${monthKey(Number(number))}`)} ${year}` : month;
}

const styles = themedStyleSheet(() => ({ months: { gap: 14 } }));
