import { useCanAccessFeature } from '@/core/access/hooks';
import { useIsGeneratingNutritionPlan, usePlayerNutritionPlan } from '@/data/plans/nutrition/hooks';
import { usePlayerProfile } from '@/data/player-profile/hooks';
import { GenerateNutritionPlanModal } from '@/features/plans/shared/nutrition/GenerateNutritionPlanModal';
import { NutritionPlanView } from '@/features/plans/shared/nutrition/NutritionPlanView';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState, PrimaryAction } from '@/shell/uiKit';

import { Report } from '../parts/Report';
import { usePlayerForm } from '../parts/usePlayerForm';

/** What the player is to eat. */
export function NutritionTab({ playerId }: { playerId: string }) {
  const { t } = useTranslation();
  const plan = usePlayerNutritionPlan(playerId);
  const form = usePlayerForm(usePlayerProfile(playerId).data);
  const { player } = form;
  const mayGenerate = useCanAccessFeature('aiplans.nutrition.generate');
  const isGenerating = useIsGeneratingNutritionPlan(playerId);
  return (
    <>
      {mayGenerate && (
        <PrimaryAction
          icon="auto_awesome"
          label={t(plan.data ? 'player.nutrition.regenerate' : 'player.nutrition.generate')}
          accessibilityLabel={t(
            plan.data ? 'player.nutrition.regenerateA11y' : 'player.nutrition.generateA11y',
          )}
          busy={isGenerating}
          onPress={form.open}
        />
      )}
      <Report
        query={plan}
        empty={
          <EmptyState
            icon="restaurant"
            title={t('athletes.nutrition.emptyTitle')}
            hint={mayGenerate ? t('athletes.nutrition.emptyHint') : undefined}
          />
        }
      >
        {(data) => <NutritionPlanView plan={data} />}
      </Report>
      <GenerateNutritionPlanModal
        visible={form.visible}
        player={player && { ...player, id: playerId, sport: player.sports[0] ?? '' }}
        onClose={form.close}
      />
    </>
  );
}
