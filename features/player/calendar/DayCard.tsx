import { View } from 'react-native';

import type { PlayerCalendar, PlayerSession } from '@/data/player-calendar/records';
import { hoursOf } from '@/data/player-calendar/records';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, dashRowStyle, TonePill } from '@/shell/uiKit';

import { FactRows } from '../parts/FactRows';
import { MarkPill } from '../parts/MarkPill';
import { TileHead } from '../parts/TileHead';

/** The sessions of one day. */
export function DayCard({ date, sessions }: PlayerCalendar['days'][number]) {
  const { t } = useTranslation();
  return (
    <Card padding={14} style={{ gap: 10 }}>
      <TileHead icon="event" title={longDate(date)}>
        <TonePill tone="neutral" label={t('athletes.calendar.sessionsCount', { count: sessions.length })} />
      </TileHead>
      {sessions.map((session, index) => (
        <Session key={index} session={session} />
      ))}
    </Card>
  );
}

function Session({ session }: { session: PlayerSession }) {
  const { t } = useTranslation();
  const { sportName, teamName, type, court, location, status } = session;
  return (
    <View style={dashRowStyle(true)}>
      <View>
        <FactRows
          rows={[
            { label: t('athletes.calendar.sport'), value: sportName },
            { label: t('athletes.calendar.team'), value: teamName },
            {
              label: t('athletes.calendar.sessionType'),
              value: type && t.code('dashboard.sessionType', type),
            },
            { label: t('athletes.calendar.time'), value: hoursOf(session) },
            { label: t('athletes.calendar.location'), value: location },
            { label: t('athletes.calendar.court'), value: court },
            { label: t('athletes.calendar.status'), value: status && <MarkPill status={status} /> },
          ]}
        />
      </View>
    </View>
  );
}
