import { isValidIsoDate } from '@/core/dates/dateValues';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Avatar, Text, TonePill } from '@/shell/uiKit';
import { colors } from '@/theme';

import { LinkChip } from '../parts/LinkChip';
import { humanize, isImage, isLink, scalarText } from './values';

/** The name of a field as the club has it; Arabic readers get the app's own word where there is one. */
export function useFieldLabel(): (key: string, label?: string) => string {
  const { t, language } = useTranslation();
  return (key, label = humanize(key)) =>
    language === 'en' ? label : t.code('fields', key.toLowerCase(), { defaultValue: label });
}

/** A value as the server has it: a text, a number, an address, yes or no. */
export function Value({ value, label }: { value: unknown; label?: string }) {
  const { t } = useTranslation();
  if (typeof value === 'boolean') {
    return <TonePill tone={value ? 'positive' : 'negative'} label={t(value ? 'common.yes' : 'common.no')} />;
  }
  if (isImage(value)) return <Avatar initials="" uri={value} size={48} />;
  if (isLink(value)) {
    return <LinkChip label={t('athletes.autoData.openLink')} about={label} url={value} />;
  }
  const text = scalarText(value);
  return (
    <Text size="small" weight="semibold" color={text ? colors.ink : colors.muted}>
      {(isValidIsoDate(text) ? longDate(text) : text) || '—'}
    </Text>
  );
}
