import { useKpis } from '@/data/kpis/hooks';
import type { NamedOption } from '@/data/shared/options';
import { useTranslation } from '@/i18n/useTranslation';

/** What a team's players are scored on. The team may name it by id only: the sport's KPIs tell the rest. */
export function useAssignedKpis(sportId: string, assigned: readonly NamedOption[]) {
  const { t } = useTranslation();
  const { data, isLoading } = useKpis(sportId ? { sports: [sportId] } : {});
  const kpis = assigned.map(({ id, name }) => {
    const known = data?.find((kpi) => kpi.id === id);
    return {
      id,
      name: name || known?.name || t('sports.teamDetail.kpiFallback', { id }),
      category: known?.category,
    };
  });
  return { kpis, isLoading };
}
