import { useSports } from '@/data/sports/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { optionLabels } from '@/ui/form/optionLabels';

/** The club's sports, to choose from in a form and to narrow a list by. */
export function useSportOptions() {
  const { t } = useTranslation();
  const sportList = useSports();
  const sports = optionLabels(sportList.data ?? [], (sport) => sport).options;
  const chips = [
    { value: '', label: t('crm.volunteers.allSports') },
    ...sports.map(({ id, name }) => ({ value: id, label: name })),
  ];
  return { sportList, sports, chips: sports.length > 0 ? chips : undefined };
}
