import type { NutritionPlanInput } from '@/data/plans/nutrition/calls';
import { useGenerateNutritionPlan, useNutritionPlanTypes } from '@/data/plans/nutrition/hooks';
import { useSports } from '@/data/sports/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, failureMessage, FormModal, FormSection, FormTextArea, FormTextInput } from '@/shell/uiKit';
import { ChoiceSelect } from '@/ui/form/ChoiceSelect';
import { FieldPair } from '@/ui/form/FieldPair';
import { withoutSave } from '@/ui/form/useFormSave';
import { useFormValues } from '@/ui/form/useFormValues';

import { LanguageField } from '../LanguageField';
import { BodyFields } from './BodyFields';
import { isComplete, isNothing, newPlan } from './planFields';
import type { FixedPlayer } from './planFields';
import { PlayerFields } from './PlayerFields';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Without one a player is chosen. */
  player?: FixedPlayer;
}

/** Asks for a plan and closes at once: it takes its time, and the app can be used meanwhile. */
export function GenerateNutritionPlanModal({ visible, onClose, player }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(visible, newPlan(player), 'new');
  const { values: fields, change } = form;
  const types = useNutritionPlanTypes();
  const sports = useSports();
  const generate = useGenerate();
  const submit = () => {
    const chosen = sports.data?.find(({ id }) => id === fields.sportId);
    void generate({ ...fields, sport: player?.sport ?? chosen?.name ?? '' });
    onClose();
  };
  return (
    <FormModal
      form={form}
      saving={withoutSave(onClose)}
      onSubmit={submit}
      icon="restaurant"
      eyebrow={t('aiPlans.title')}
      title={t('aiPlans.generateNutrition.title')}
      subtitle={player?.name ?? t('aiPlans.generateNutrition.subtitle')}
      submitLabel={t('aiPlans.form.generate')}
      canSubmit={isComplete(fields)}
    >
      {player ? (
        <FormSection
          icon="person"
          title={player.name}
          subtitle={t('aiPlans.generateNutrition.replacesTheirs')}
        />
      ) : (
        <PlayerFields fields={fields} change={change} />
      )}
      <FormSection icon="restaurant_menu" title={t('aiPlans.form.plan')} />
      <ChoiceSelect
        label={t('aiPlans.nutrition.planType')}
        placeholder={t('aiPlans.generateNutrition.selectPlanType')}
        choices={(types.data ?? []).map(({ name }) => ({ id: name, name }))}
        query={types}
        value={fields.planType}
        onChange={(planType) => change({ planType })}
      />
      <FormTextArea
        label={t('aiPlans.nutrition.goal')}
        placeholder={t('aiPlans.generateNutrition.goalPlaceholder')}
        value={fields.goal}
        onChangeText={(goal) => change({ goal })}
      />
      <FieldPair>
        <FormTextInput
          keyboardType="number-pad"
          maxLength={2}
          label={t('aiPlans.nutrition.mealsPerDay')}
          placeholder={t('aiPlans.generateNutrition.mealsPlaceholder')}
          error={isNothing(fields.mealsPerDay) ? t('aiPlans.generateNutrition.aboveZero') : undefined}
          value={fields.mealsPerDay}
          onChangeText={(mealsPerDay) => change({ mealsPerDay })}
        />
        <FormTextInput
          required={false}
          keyboardType="number-pad"
          maxLength={3}
          label={t('aiPlans.generateNutrition.period')}
          placeholder={t('aiPlans.generateNutrition.periodPlaceholder')}
          hint={t('aiPlans.generateNutrition.periodHint')}
          error={isNothing(fields.period) ? t('aiPlans.generateNutrition.periodError') : undefined}
          value={fields.period}
          onChangeText={(period) => change({ period })}
        />
      </FieldPair>
      <BodyFields fields={fields} change={change} />
      <LanguageField
        label={t('aiPlans.form.planLanguage')}
        value={fields.language}
        onChange={(language) => change({ language })}
      />
    </FormModal>
  );
}

/** The form has gone by the time the server refuses, so the refusal offers to send what it held once more. */
function useGenerate() {
  const { t } = useTranslation();
  const { mutateAsync } = useGenerateNutritionPlan();
  return async function generate(input: NutritionPlanInput): Promise<void> {
    await mutateAsync(input).catch((failure: Error) =>
      Alert.alert(t('aiPlans.form.failed'), failureMessage(failure, t), [
        { text: t('common.cancel'), style: 'cancel' },
        { text: t('common.retry'), onPress: () => void generate(input) },
      ]),
    );
  };
}
