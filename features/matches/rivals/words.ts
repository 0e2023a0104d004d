import { inOneLine } from '@/i18n/inOneLine';
import type { Translate } from '@/i18n/translator';
import type { StatusChip } from '@/shell/uiKit';

import type { RivalStanding } from './records';

/** 50%, 66.7% */
export const formatRate = (rate: number): string => `${Number.isInteger(rate) ? rate : rate.toFixed(1)}%`;

/** The server's word is English, and it may have one that the app doesn't know. */
export const kindWord = (kind: string, t: Translate): string =>
  kind && t.code('rivals', `kind${kind}`, { defaultValue: kind });

/** How menus and sheets introduce a rival. */
export const introduce = ({ name, kind, sportName, isActive }: RivalStanding, t: Translate) => ({
  title: name,
  subtitle: inOneLine([sportName, kindWord(kind, t)]),
  status: {
    label: t(isActive ? 'rivals.statusActive' : 'rivals.statusRetired'),
    tone: isActive ? 'positive' : 'neutral',
  } satisfies StatusChip,
});
