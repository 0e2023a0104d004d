import { useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { optionLabels } from '@/shell/uiKit';

/** The club's sports, to narrow a list by. */
export function useSportChips() {
  const { t } = useTranslation();
  const query = useSports();
  const { options } = optionLabels(query.data ?? [], sportChoice);
  return {
    by: 'sport_id',
    allLabel: t('crm.volunteers.allSports'),
    options: options.map(({ id, name }) => ({ value: id, label: name })),
    query,
  } as const;
}
