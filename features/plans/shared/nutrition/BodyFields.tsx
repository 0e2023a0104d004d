import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldPair, FormSection, FormTextInput } from '@/shell/uiKit';

import type { PlanFields } from './planFields';
import { wordFor } from './words';

/** As the server knows them. */
const LEVELS = ['Sedentary', 'Light', 'Moderate', 'High', 'Very High'];
const STATES = ['Deficit', 'Maintenance', 'Surplus'];

interface Props {
  fields: PlanFields;
  change: (changes: Partial<PlanFields>) => void;
}

/** What the player's needs are reckoned from. */
export function BodyFields({ fields, change }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <FormSection icon="monitor_heart" title={t('aiPlans.generateNutrition.body')} />
      <FieldPair>
        <ChoiceSelect
          label={t('aiPlans.generateNutrition.activity')}
          placeholder={t('aiPlans.generateNutrition.selectLevel')}
          choices={LEVELS.map((id) => ({ id, name: wordFor('activity', id, t) }))}
          value={fields.activityLevel}
          onChange={(activityLevel) => change({ activityLevel })}
        />
        <ChoiceSelect
          required={false}
          label={t('aiPlans.generateNutrition.caloricState')}
          placeholder={t('aiPlans.generateNutrition.selectState')}
          choices={STATES.map((id) => ({ id, name: wordFor('calories', id, t) }))}
          value={fields.caloricState}
          onChange={(caloricState) => change({ caloricState })}
        />
      </FieldPair>
      <FieldPair>
        <FormTextInput
          keyboardType="decimal-pad"
          label={t('aiPlans.generateNutrition.bmr')}
          placeholder={t('aiPlans.generateNutrition.bmrPlaceholder')}
          value={fields.bmr}
          onChangeText={(bmr) => change({ bmr })}
        />
        <FormTextInput
          keyboardType="decimal-pad"
          label={t('aiPlans.generateNutrition.water')}
          placeholder={t('aiPlans.generateNutrition.waterPlaceholder')}
          value={fields.dailyWaterIntake}
          onChangeText={(dailyWaterIntake) => change({ dailyWaterIntake })}
        />
      </FieldPair>
      <FieldPair>
        <FormTextInput
          required={false}
          keyboardType="decimal-pad"
          label={t('aiPlans.generateNutrition.currentWeight')}
          placeholder={t('aiPlans.generateNutrition.currentWeightPlaceholder')}
          value={fields.currentWeight}
          onChangeText={(currentWeight) => change({ currentWeight })}
        />
        <FormTextInput
          required={false}
          keyboardType="decimal-pad"
          label={t('aiPlans.generateNutrition.targetWeight')}
          placeholder={t('aiPlans.generateNutrition.targetWeightPlaceholder')}
          value={fields.targetWeight}
          onChangeText={(targetWeight) => change({ targetWeight })}
        />
      </FieldPair>
      <FormTextInput
        required={false}
        keyboardType="decimal-pad"
        label={t('aiPlans.generateNutrition.height')}
        placeholder={t('aiPlans.generateNutrition.heightPlaceholder')}
        hint={t('aiPlans.generateNutrition.heightHint')}
        value={fields.currentHeight}
        onChangeText={(currentHeight) => change({ currentHeight })}
      />
    </>
  );
}
