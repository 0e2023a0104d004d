import { useCanAccessFeature } from '@/core/access/hooks';
import type { CompetitionRef } from '@/data/competitions/types';
import { useTranslation } from '@/i18n/useTranslation';

import { useCompetitionCoaches } from '../../hooks';
import { PersonRow } from './PersonRow';
import { TabCard } from './TabCard';

interface Props {
  at: CompetitionRef;
  /** How many coaches the competition has. */
  count: number;
  onEdit: () => void;
}

/** Who trains them. */
export function CoachesTab({ at, count, onEdit }: Props) {
  const { t } = useTranslation();
  const mayAssign = useCanAccessFeature('competitions.assignCoaches');
  const coaches = useCompetitionCoaches(at, true);
  const assigned = coaches.data?.assigned;
  return (
    <TabCard
      icon="sports"
      title={t('competitions.tab.coaches')}
      trailing={t('competitions.coaches.count', { count: assigned?.length ?? count })}
      action={mayAssign && { icon: 'edit', label: t('competitions.coaches.assign'), onPress: onEdit }}
      query={{ ...coaches, data: assigned }}
      empty={t('competitions.coaches.empty')}
      previewCount={Infinity}
    >
      {({ name }, index) => <PersonRow key={index} name={name} />}
    </TabCard>
  );
}
