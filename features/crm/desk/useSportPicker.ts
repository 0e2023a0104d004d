import { useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { optionLabels } from '@/shell/uiKit';

/** The club's sports, to narrow a list by. */
export function useSportPicker() {
  const { t } = useTranslation();
  const query = useSports();
  return {
    icon: 'sports',
    label: t('crm.volunteers.sport'),
    allLabel: t('crm.volunteers.allSports'),
    options: optionLabels(query.data ?? [], sportChoice).options.map(({ id, name }) => ({
      id,
      label: name,
    })),
    query,
  } as const;
}
