import { countryName } from '@/core/countries/countryNames';
import type { PlayerProfileData } from '@/data/player-profile/records';
import { genderWord, measureText } from '@/data/players/words';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { FactGrid } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';

import { useFieldLabel } from '../anything/Value';
import { Section } from '../parts/Section';

export function PersonalFacts({ player }: { player: PlayerProfileData }) {
  const { t } = useTranslation();
  const labelOf = useFieldLabel();
  const { gender } = player;
  const facts: [IconName, string, string][] = [
    ['tag', t('athletes.info.playerId'), player.displayId],
    ['badge', t('athletes.info.nationalIdNumber'), player.nationalId],
    ['event', t('athletes.info.nationalIdExpiry'), longDate(player.nationalIdExpiry)],
    ['call', t('athletes.info.phone'), player.phone],
    ['cake', t('athletes.info.dateOfBirth'), longDate(player.dob)],
    ['straighten', t('athletes.info.height'), measureText(player.height, t)],
    ['fitness_center', t('athletes.info.weight'), measureText(player.weight, t)],
    ['wc', t('athletes.info.gender'), genderWord(gender, t)],
    ['public', t('athletes.info.nationality'), countryName(player.nationality)],
    ['menu_book', t('athletes.info.passportNo'), player.passportNumber],
    ['event_busy', t('athletes.info.passportExpiry'), longDate(player.passportExpiry)],
  ];
  const known = facts.map(([icon, label, value]) => ({ icon, label, value: value || '—' }));
  const extra = player.extraFields.map(({ key, label, value }) => ({
    icon: 'info' as const,
    label: labelOf(key, label),
    value,
  }));
  return (
    <Section icon="person" title={t('athletes.section.personalInfo')}>
      <FactGrid facts={[...known, ...extra]} />
    </Section>
  );
}
