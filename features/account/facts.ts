import type { ComponentProps } from 'react';

import type { Persona } from '@/core/access/personas';
import type { AccountProfile } from '@/core/account/records';
import { parseIsoDate } from '@/core/dates/dateValues';
import type { Translate } from '@/i18n/translator';
import { writtenDate } from '@/i18n/writtenDate';
import type { FactGrid } from '@/shell/uiKit';

type Fact = ComponentProps<typeof FactGrid>['facts'][number];

/** One by its name, several by how many there are. */
const listed = (names: readonly string[]) => (names.length > 1 ? String(names.length) : (names[0] ?? ''));

/** As the server's clock had it. */
function lastActive(time: string, t: Translate): string {
  const [day = '', clock = ''] = time.split('T');
  return parseIsoDate(day)
    ? writtenDate(day, { day: 'numeric', month: 'short' }) + t('form.comma') + clock
    : time;
}

/** The two things that somebody of this kind looks for first, as far as they are known. */
export function personaFacts(
  persona: Persona,
  profile: AccountProfile | undefined,
  children: number | undefined,
  t: Translate,
): Fact[] {
  const { clubName = '', teamNames = [], sportNames = [], lastLogin = '' } = profile ?? {};
  const club: Fact = { icon: 'apartment', label: t('account.club'), value: clubName };
  const facts: Partial<Record<Persona, Fact[]>> = {
    parent: [
      { icon: 'family_restroom', label: t('account.dependants.label'), value: children?.toString() ?? '' },
      club,
    ],
    player: [
      { icon: 'sports_soccer', label: t('account.sport'), value: listed(sportNames) },
      { icon: 'groups', label: t('account.team'), value: listed(teamNames) },
    ],
    admin: [club, { icon: 'login', label: t('account.lastActive'), value: lastActive(lastLogin, t) }],
  };
  const staff: Fact[] = [
    { icon: 'groups', label: t('account.teams'), value: listed(teamNames) },
    { icon: 'sports_soccer', label: t('account.sportsCoverage'), value: listed(sportNames) },
  ];
  return (facts[persona] ?? staff).filter(({ value }) => value !== '');
}
