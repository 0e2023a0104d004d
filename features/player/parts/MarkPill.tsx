import { attendedBy } from '@/data/player-calendar/records';
import { useTranslation } from '@/i18n/useTranslation';
import { TonePill } from '@/shell/uiKit';

/** Whether the player came to a session. Words that the app doesn't know stay as the server has them. */
export function MarkPill({ status }: { status: string }) {
  const { t } = useTranslation();
  const attended = attendedBy(status);
  if (attended !== null) {
    return (
      <TonePill
        tone={attended ? 'positive' : 'negative'}
        label={t(attended ? 'athletes.attendance.present' : 'athletes.attendance.absent')}
      />
    );
  }
  const isAhead = /scheduled|upcoming/i.test(status);
  return <TonePill tone="neutral" label={isAhead ? t('player.calendar.upcoming') : status} />;
}
