import { memo } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { MetaLine, Pill, Text, TonePill } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors } from '@/theme';

import { Entry } from './Entry';
import type { PlayerLog } from './records';

export const LogRow = memo(function LogRow({ entry }: { entry: PlayerLog }) {
  const { t } = useTranslation();
  const { title, description, type, date, duration, injuryLevel } = entry;
  const { icon, ...look } = lookOf(type);
  return (
    <Entry icon={icon} look={look} title={title || t('logs.player.untitled')} lines={[description]}>
      {type !== '' && <Pill {...look} label={type} />}
      {date !== '' && <MetaLine icon="calendar_today" text={longDate(date)} />}
      {duration !== '' && (
        <Text size="small" color={colors.muted}>
          {t('logs.player.duration', { value: duration })}
        </Text>
      )}
      {injuryLevel !== '' && <TonePill tone="negative" label={injuryLevel} />}
    </Entry>
  );
});

/** Clubs name their types themselves, so a part of the word has to do. */
function lookOf(type: string): { icon: IconName; color: string; background: string } {
  const has = (part: string) => type.toLowerCase().includes(part);
  if (has('injur')) return { icon: 'healing', color: colors.red, background: colors.tintRed };
  if (has('recover'))
    return { icon: 'health_and_safety', color: colors.greenDeep, background: colors.tintGreen };
  if (has('suspen')) return { icon: 'gavel', color: colors.orange, background: colors.tintOrange };
  if (has('transfer')) return { icon: 'swap_horiz', color: colors.purple, background: colors.tintPurple };
  if (has('status')) return { icon: 'sync_alt', color: colors.blueDeep, background: colors.tintBlue };
  if (has('athlete')) return { icon: 'directions_run', color: colors.accentInk, background: colors.tintGold };
  return { icon: 'history', color: colors.brandInk, background: colors.tintNavy };
}
