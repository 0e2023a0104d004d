import { memo, useState } from 'react';

import { useDevelopmentPlans } from '@/data/plans/development/hooks';
import type { DevelopmentPlanRow } from '@/data/plans/development/records';
import { DevPlanModal } from '@/features/plans/shared/development/DevPlanModal';
import { GenerateDevPlanModal } from '@/features/plans/shared/development/GenerateDevPlanModal';
import { listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, endless, Facts, ListTools, PagedList, Text } from '@/shell/uiKit';

import { PlanCard } from './PlanCard';
import type { PlanTab } from './planTab';

/** What players are to work on. */
export function DevelopmentTab({ search, onSearch }: PlanTab) {
  const { t } = useTranslation();
  const plans = useDevelopmentPlans(search.trim());
  const [asks, setAsks] = useState(false);
  const [opened, open] = useState<DevelopmentPlanRow>();
  return (
    <>
      <ListTools
        search={{ placeholder: t('aiPlans.list.searchDevelopment'), value: search, onChange: onSearch }}
        action={{
          icon: 'auto_awesome',
          label: t('aiPlans.generateDevelopment.title'),
          onPress: () => setAsks(true),
        }}
      />
      <PagedList
        list={endless(plans)}
        loadingLabel={t('aiPlans.list.loading')}
        errorTitle={t('aiPlans.list.failed')}
        empty={
          <EmptyState
            icon="psychology"
            title={t('aiPlans.list.empty')}
            hint={t(search ? 'aiPlans.list.noMatch' : 'aiPlans.list.emptyHint')}
          />
        }
      >
        {(plan) => <DevelopmentCard plan={plan} onOpen={open} />}
      </PagedList>
      <GenerateDevPlanModal visible={asks} onClose={() => setAsks(false)} />
      <DevPlanModal
        visible={opened !== undefined}
        title={opened?.playerName ?? ''}
        html={opened?.html}
        doc={opened?.doc}
        subject={opened?.playerId && opened.teamId ? opened : null}
        onClose={() => open(undefined)}
      />
    </>
  );
}

interface CardProps {
  plan: DevelopmentPlanRow;
  onOpen: (plan: DevelopmentPlanRow) => void;
}

const DevelopmentCard = memo(function DevelopmentCard({ plan, onOpen }: CardProps) {
  const { t } = useTranslation();
  const facts = [
    { label: t('aiPlans.card.coaches'), value: listed(plan.coaches) },
    { label: t('aiPlans.card.weaknesses'), value: listed(plan.weaknesses) },
  ].filter(({ value }) => value !== '');
  return (
    <PlanCard
      plan={plan}
      meta={listed(plan.teams)}
      date={plan.createdAt}
      hint={t('aiPlans.card.openDevelopment', { name: plan.playerName })}
      onPress={plan.doc || plan.html ? () => onOpen(plan) : undefined}
    >
      {plan.doc?.title ? (
        <Text weight="bold" numberOfLines={2}>
          {plan.doc.title}
        </Text>
      ) : null}
      {facts.length > 0 && <Facts columns={facts.length} items={facts} />}
    </PlanCard>
  );
});
