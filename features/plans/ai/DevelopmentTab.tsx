import { memo, useState } from 'react';

import { useDevelopmentPlans } from '@/data/plans/development/hooks';
import type { DevelopmentPlanRow } from '@/data/plans/development/records';
import { useOpened } from '@/data/shared/useOpened';
import { DevPlanModal } from '@/features/plans/shared/development/DevPlanModal';
import { GenerateDevPlanModal } from '@/features/plans/shared/development/GenerateDevPlanModal';
import { listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, EmptyState, endless, Facts, PagedList, PrimaryAction, SearchBar } from '@/shell/uiKit';

import { PlanHead } from './PlanHead';
import type { PlanTab } from './planTab';

/** What players are to work on. */
export function DevelopmentTab({ search, onSearch }: PlanTab) {
  const { t } = useTranslation();
  const list = endless(useDevelopmentPlans(search.trim()));
  const [asks, setAsks] = useState(false);
  const [opened, open] = useOpened(list.rows);
  return (
    <>
      <PrimaryAction
        icon="auto_awesome"
        label={t('aiPlans.generateDevelopment.title')}
        accessibilityLabel={t('aiPlans.generateDevelopment.heard')}
        onPress={() => setAsks(true)}
      />
      <SearchBar placeholder={t('aiPlans.list.searchDevelopment')} value={search} onChangeText={onSearch} />
      <PagedList
        list={list}
        more={{ label: t('aiPlans.list.more'), accessibilityLabel: t('aiPlans.list.moreHeard') }}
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
    <Card lifted padding={13} style={{ gap: 10 }}>
      <PlanHead plan={plan} meta={listed(plan.teams)} />
      {facts.length > 0 && <Facts whole columns={1} items={facts} />}
      <PrimaryAction
        tone="ghost"
        icon="visibility"
        label={t('aiPlans.card.view')}
        accessibilityLabel={t('aiPlans.card.openDevelopment', { name: plan.playerName })}
        disabled={!plan.doc && !plan.html}
        onPress={() => onOpen(plan)}
      />
    </Card>
  );
});
