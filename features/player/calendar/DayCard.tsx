import type { PlayerCalendar, PlayerSession } from '@/data/player-calendar/records';
import { hoursOf } from '@/data/player-calendar/records';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, Eyebrow, TonePill } from '@/shell/uiKit';

import { MarkPill } from '../parts/MarkPill';
import { RowLine } from '../parts/RowLine';

/** The sessions of one day. */
export function DayCard({ date, sessions }: PlayerCalendar['days'][number]) {
  const { t } = useTranslation();
  return (
    <Card padding={14} style={{ paddingBottom: 5 }}>
      <Eyebrow label={longDate(date)}>
        <TonePill tone="neutral" label={t('athletes.calendar.sessionsCount', { count: sessions.length })} />
      </Eyebrow>
      {sessions.map((session, index) => (
        <Session key={index} session={session} first={index === 0} />
      ))}
    </Card>
  );
}

function Session({ session, first }: { session: PlayerSession; first: boolean }) {
  const { t } = useTranslation();
  const { sportName, teamName, type, court, location, status } = session;
  const kind = type && t.code('dashboard.sessionType', type);
  return (
    <RowLine
      first={first}
      title={inOneLine([hoursOf(session), kind || t('player.calendar.session')])}
      detail={inOneLine([teamName, sportName, court, location])}
    >
      {status !== '' && <MarkPill status={status} />}
    </RowLine>
  );
}
