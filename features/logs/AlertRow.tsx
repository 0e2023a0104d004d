import { memo } from 'react';

import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longMoment } from '@/i18n/writtenMoment';
import { MetaLine, Pill, TonePill } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors } from '@/theme';

import { Entry } from './Entry';
import { alertTypeLabel } from './records';
import type { SecurityAlert } from './records';

export const AlertRow = memo(function AlertRow({ alert }: { alert: SecurityAlert }) {
  const { t } = useTranslation();
  const { type, title, description, userName, identifier, ip, createdAt } = alert;
  const { icon, ...look } = lookOf(alert);
  const label = alertTypeLabel(type, t);
  return (
    <Entry
      icon={icon}
      look={look}
      title={title || label}
      lines={[description, inOneLine([userName, identifier])]}
    >
      {type !== '' && <Pill {...look} label={label} />}
      {alert.requiresUnlock && <TonePill tone="negative" label={t('logs.security.needsUnlock')} />}
      {alert.acknowledged && <TonePill tone="positive" label={t('logs.security.acknowledged')} />}
      {ip !== '' && <MetaLine icon="public" text={ip} />}
      {createdAt !== '' && <MetaLine icon="schedule" text={longMoment(createdAt)} />}
    </Entry>
  );
});

function lookOf({ type, requiresUnlock }: SecurityAlert): {
  icon: IconName;
  color: string;
  background: string;
} {
  if (requiresUnlock || type.includes('unlock'))
    return { icon: 'lock_person', color: colors.red, background: colors.tintRed };
  if (type.includes('lockout')) return { icon: 'block', color: colors.orange, background: colors.tintOrange };
  if (/throttl|cap/.test(type))
    return { icon: 'hourglass_empty', color: colors.accentInk, background: colors.tintGold };
  return { icon: 'shield', color: colors.brandInk, background: colors.tintNavy };
}
