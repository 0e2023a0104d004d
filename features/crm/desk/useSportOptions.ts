import { useSports } from '@/data/sports/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { optionLabels } from '@/ui/form/optionLabels';

/** The club's sports, to choose from in a form and to narrow a list by. */
export function useSportOptions() {
  const { t } = useTranslation();
  const sportList = useSports();
  const sports = optionLabels(sportList.data ?? [], (sport) => sport).options;
  const picker = {
    icon: 'sports',
    label: t('crm.volunteers.sport'),
    allLabel: t('crm.volunteers.allSports'),
    options: sports.map(({ id, name }) => ({ id, label: name })),
  } as const;
  return { sportList, sports, picker };
}
