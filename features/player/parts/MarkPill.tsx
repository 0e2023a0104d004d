import { attendedBy } from '@/data/player-calendar/records';
import { useTranslation } from '@/i18n/useTranslation';
import { statusTone, TonePill } from '@/shell/uiKit';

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
  const label = t.code('player.sessionStatus', status.toLowerCase(), { defaultValue: status });
  return <TonePill tone={statusTone(status)} label={label} />;
}
