import { useTranslation } from '@/i18n/useTranslation';
import { TonePill } from '@/shell/uiKit';

import { statusTone } from './statusTone';

/** How a session stands, or whether the player came, in the club's own words. */
export function MarkPill({ status }: { status: string }) {
  const { t } = useTranslation();
  const words = status.replaceAll('_', ' ');
  return <TonePill tone={statusTone(words)} label={t.code('player.sessionStatus', words)} />;
}
