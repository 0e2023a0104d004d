import { useOpened } from '@/data/shared/useOpened';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, endless, PagedList } from '@/shell/uiKit';

import { usePlans } from '../hooks';
import { PlanCardRow } from './PlanCardRow';
import { PlanDetailSheet } from './PlanDetailSheet';

/** Of one sport, or all. */
export function ApprovedPlans({ sport }: { sport?: string }) {
  const { t } = useTranslation();
  const list = endless(usePlans(sport ? { sport_id: sport } : {}));
  const [opened, open] = useOpened(list.rows);
  return (
    <>
      <PagedList
        list={list}
        icon="fact_check"
        title={t('trainingPlanner.plans.title')}
        count={list.total === undefined ? undefined : t('trainingPlanner.plans.count', { count: list.total })}
        more={{ label: t('trainingPlanner.loadMore'), reading: t('common.loading') }}
        loadingLabel={t('trainingPlanner.plans.loading')}
        errorTitle={t('trainingPlanner.plans.loadError')}
        empty={
          <EmptyState
            icon="fact_check"
            title={t('trainingPlanner.plans.emptyTitle')}
            hint={t('trainingPlanner.plans.emptyHint')}
          />
        }
      >
        {(plan) => <PlanCardRow plan={plan} onPress={open} />}
      </PagedList>
      <PlanDetailSheet plan={opened} onClose={() => open(undefined)} />
    </>
  );
}
