import { formatSpan } from '@/core/dates/timeValues';
import type { CompetitionRef } from '@/data/competitions/types';
import { listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { PressableCard } from '@/shell/uiKit';

import { competitionDates } from '../../parts/dates';
import type { Competition } from '../../records/competition';
import { ManageCard } from './ManageCard';
import { SpecGrid } from './SpecGrid';
import type { SpecItem } from './SpecGrid';

interface Props {
  competition: Competition;
  at: CompetitionRef;
  onEdit: () => void;
}

/** When, where and for whom it is, and what can be done with it. */
export function OverviewTab({ competition, at, onEdit }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <PressableCard icon="info" title={t('competitions.overview.details')}>
        <SpecGrid specs={useSpecs(competition)} />
      </PressableCard>
      <ManageCard competition={competition} at={at} onEdit={onEdit} />
    </>
  );
}

function useSpecs(competition: Competition): SpecItem[] {
  const { t } = useTranslation();
  const {
    capabilities: may,
    fromHour,
    toHour,
    locationScope,
    category,
    gender,
    fromAge,
    toAge,
  } = competition;
  const courts = listed(competition.courts.map(({ name }) => name));
  const anyAge = fromAge === null && toAge === null;
  const specs: (SpecItem | false)[] = [
    {
      icon: 'calendar_month',
      label: t('competitions.overview.dates'),
      value: competitionDates(competition),
    },
    may.hasTimeWindow &&
      fromHour !== '' && {
        icon: 'schedule',
        label: t('competitions.overview.time'),
        value: formatSpan(fromHour, toHour),
      },
    { icon: 'fitness_center', label: t('competitions.form.sport'), value: competition.sport?.name ?? '' },
    {
      icon: 'stadium',
      label: t('competitions.overview.scope'),
      value: locationScope ? t(`competitions.scope.${locationScope}`) : '',
    },
    may.hasCategory && {
      icon: 'workspace_premium',
      label: t('competitions.form.category'),
      value: category && t.code('competitions.category', category),
    },
    may.hasGender && {
      icon: 'wc',
      label: t('competitions.overview.gender'),
      value: t.code('competitions.gender', gender),
    },
    may.hasAgeRange && {
      icon: 'cake',
      label: t('competitions.overview.ageRange'),
      value: anyAge
        ? t('competitions.overview.anyAge')
        : t('competitions.overview.ageValue', { from: fromAge ?? 0, to: toAge ?? 99 }),
    },
    competition.location !== '' && {
      icon: 'place',
      label: t('competitions.form.location'),
      value: competition.location,
      wide: true,
    },
    courts !== '' && {
      icon: 'sports_tennis',
      label: t('competitions.form.courts'),
      value: courts,
      wide: true,
    },
    competition.description !== '' && {
      icon: 'notes',
      label: t('competitions.overview.description'),
      value: competition.description,
      wide: true,
    },
  ];
  return specs.filter((spec) => spec !== false);
}
