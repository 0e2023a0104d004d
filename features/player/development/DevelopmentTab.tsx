import { usePlayerDevelopmentPlans } from '@/data/plans/development/hooks';
import type { DevelopmentPlanRecord } from '@/data/plans/development/records';
import { usePlayerProfile } from '@/data/player-profile/hooks';
import { useOpened } from '@/data/shared/useOpened';
import { DevPlanModal } from '@/features/plans/shared/development/DevPlanModal';
import { GenerateDevPlanModal } from '@/features/plans/shared/development/GenerateDevPlanModal';
import { useTranslation } from '@/i18n/useTranslation';
import { FeatureGate, PrimaryAction } from '@/shell/uiKit';

import { Report } from '../parts/Report';
import { Section } from '../parts/Section';
import { usePlayerForm } from '../parts/usePlayerForm';
import { PlanCard } from './PlanCard';

/** What the player is to work on. */
export function DevelopmentTab({ playerId }: { playerId: string }) {
  const { t } = useTranslation();
  const plans = usePlayerDevelopmentPlans(playerId);
  const { data: player } = usePlayerProfile(playerId);
  const form = usePlayerForm(player);
  const [opened, open] = useOpened(plans.data);
  const titleOf = ({ title, teamName }: DevelopmentPlanRecord) =>
    title || teamName || t('athletes.development.fallback');
  return (
    <>
      <FeatureGate feature="aiplans.development">
        <PrimaryAction
          icon="auto_awesome"
          label={t('athletes.development.generate')}
          accessibilityLabel={t('athletes.development.generateA11y')}
          onPress={form.open}
        />
      </FeatureGate>
      <Report query={{ ...plans, data: plans.data?.length === 0 ? null : plans.data }}>
        {(list) => (
          <Section icon="insights" title={t('athletes.development.title')} count={list.length}>
            {list.map((plan) => (
              <PlanCard key={plan.id} plan={plan} title={titleOf(plan)} onOpen={open} />
            ))}
          </Section>
        )}
      </Report>
      <GenerateDevPlanModal
        visible={form.visible}
        player={
          form.player && {
            id: playerId,
            name: form.player.name,
            teams: form.player.teams.filter(({ noId }) => !noId),
          }
        }
        onClose={form.close}
      />
      <DevPlanModal
        visible={opened !== undefined}
        title={opened ? titleOf(opened) : ''}
        html={opened?.html}
        doc={opened?.doc}
        subject={
          opened && {
            ...opened,
            planId: opened.noId ? '' : opened.id,
            playerId,
            playerName: player?.name ?? '',
          }
        }
        onClose={() => open(undefined)}
      />
    </>
  );
}
