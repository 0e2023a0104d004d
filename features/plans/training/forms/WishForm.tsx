import { isNothing } from '@/features/plans/shared/nutrition/planFields';
import { wordFor } from '@/features/plans/shared/nutrition/words';
import { useTranslation } from '@/i18n/useTranslation';
import {
  ChoiceSelect,
  FieldPair,
  FormChoice,
  FormHint,
  FormSection,
  FormTextArea,
  NoteLine,
  RecordsSelect,
} from '@/shell/uiKit';

import { FIXED_INTENSITY } from '../calls';
import { AmountField } from './AmountField';
import { CoachAndTeam } from './CoachAndTeam';
import type { Catalogue, WishFields } from './wishFields';

interface Props extends Catalogue {
  fields: WishFields;
  change: (changes: Partial<WishFields>) => void;
}

/** What the generator is told. */
export function WishForm({ fields, change, planTypes, focusAreas }: Props) {
  const { t } = useTranslation();
  const faultOf = (amount: string) => (isNothing(amount) ? t('form.aboveZero') : undefined);
  return (
    <>
      <CoachAndTeam fields={fields} change={change} />
      <FormSection icon="tune" title={t('trainingPlanner.ai.configSection')} />
      {planTypes.length > 0 ? (
        <ChoiceSelect
          label={t('trainingPlanner.ai.planType')}
          // A stored type that the club has given up is told, but another one has to be chosen.
          placeholder={fields.storedType || t('trainingPlanner.ai.planTypePlaceholder')}
          choices={planTypes}
          value={fields.planTypeId}
          onChange={(planTypeId) => change({ planTypeId })}
        />
      ) : (
        <FormHint tone="error">{t('trainingPlanner.ai.noPlanTypes')}</FormHint>
      )}
      <RecordsSelect
        required
        label={t('trainingPlanner.ai.focusAreas')}
        placeholder={t('trainingPlanner.ai.focusAreasPlaceholder')}
        records={focusAreas}
        chosen={fields.focusAreaIds}
        onChange={(chosen) => change({ focusAreaIds: chosen.map(({ id }) => id) })}
      />
      <FieldPair>
        <AmountField
          label={t('trainingPlanner.ai.durationWeeks')}
          error={faultOf(fields.weeks)}
          value={fields.weeks}
          onChange={(weeks) => change({ weeks })}
        />
        <AmountField
          label={t('trainingPlanner.ai.durationDays')}
          hint={t('trainingPlanner.ai.durationDaysHint')}
          error={faultOf(fields.sessionsPerWeek)}
          value={fields.sessionsPerWeek}
          onChange={(sessionsPerWeek) => change({ sessionsPerWeek })}
        />
      </FieldPair>
      <AmountField
        label={t('trainingPlanner.ai.sessionMinutes')}
        error={faultOf(fields.sessionMinutes)}
        value={fields.sessionMinutes}
        onChange={(sessionMinutes) => change({ sessionMinutes })}
      />
      <NoteLine>
        {t('trainingPlanner.ai.intensityFixed', { value: wordFor('activity', FIXED_INTENSITY, t) })}
      </NoteLine>
      <FormSection icon="spa" title={t('trainingPlanner.ai.recoverySection')} />
      <FormChoice
        layout="row"
        options={[
          { value: 'yes', label: t('common.yes'), icon: 'check_circle' },
          { value: 'no', label: t('common.no'), icon: 'cancel' },
        ]}
        value={fields.recovery}
        onChange={(recovery) => change({ recovery })}
      />
      <FormSection icon="notes" title={t('trainingPlanner.form.notesSection')} />
      <FormTextArea
        required={false}
        label={t('trainingPlanner.ai.customNotes')}
        placeholder={t('trainingPlanner.ai.customNotesPlaceholder')}
        value={fields.notes}
        onChangeText={(notes) => change({ notes })}
      />
    </>
  );
}
