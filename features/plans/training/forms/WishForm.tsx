import { StyleSheet, View } from 'react-native';

import { idsOf, withStored } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { wordFor } from '@/features/plans/shared/nutrition/words';
import { useTranslation } from '@/i18n/useTranslation';
import {
  BrandLoader,
  ChoiceSelect,
  FieldPair,
  FormChoice,
  FormHint,
  FormSection,
  FormTextArea,
  NoteLine,
  RecordsSelect,
} from '@/shell/uiKit';
import type { QueryState } from '@/shell/uiKit';

import { FIXED_INTENSITY } from '../calls';
import { AmountField } from './AmountField';
import { CoachAndTeam } from './CoachAndTeam';
import { areasIn, typeIn } from './wishFields';
import type { WishFields } from './wishFields';

type Choices = QueryState & { data?: readonly NamedOption[] };

interface Props {
  types: Choices;
  areas: Choices;
  fields: WishFields;
  change: (changes: Partial<WishFields>) => void;
}

/** What the generator is told. */
export function WishForm({ fields, change, types, areas }: Props) {
  const { t } = useTranslation();
  const chosen = areasIn(fields, areas.data ?? []);
  return (
    <>
      <CoachAndTeam fields={fields} change={change} />
      <FormSection icon="tune" title={t('trainingPlanner.ai.configSection')} />
      {types.isLoading && (
        <BrandLoader size={52} label={t('trainingPlanner.ai.loadingTypes')} style={styles.apart} />
      )}
      {types.data?.length === 0 && <FormHint tone="error">{t('trainingPlanner.ai.noPlanTypes')}</FormHint>}
      {!types.isLoading && types.data?.length !== 0 && (
        <ChoiceSelect
          label={t('trainingPlanner.ai.planType')}
          // A stored type that the club has given up is told, but another one has to be chosen.
          placeholder={fields.storedType || t('trainingPlanner.ai.planTypePlaceholder')}
          choices={types.data ?? []}
          query={types}
          value={typeIn(fields, types.data ?? [])?.id ?? ''}
          onChange={(planTypeId) => change({ planTypeId })}
        />
      )}
      <RecordsSelect
        required
        label={t('trainingPlanner.ai.focusAreas')}
        placeholder={t('trainingPlanner.ai.focusAreasPlaceholder')}
        records={withStored(areas.data ?? [], chosen)}
        query={areas}
        chosen={idsOf(chosen)}
        // Those that were there stay as they are stored.
        onChange={(left) =>
          change({ focusAreas: left.map((area) => fields.focusAreas[chosen.indexOf(area)] ?? area) })
        }
      />
      <FieldPair>
        <AmountField
          label={t('trainingPlanner.ai.durationWeeks')}
          value={fields.weeks}
          onChange={(weeks) => change({ weeks })}
        />
        <AmountField
          label={t('trainingPlanner.ai.durationDays')}
          hint={t('trainingPlanner.ai.durationDaysHint')}
          value={fields.sessionsPerWeek}
          onChange={(sessionsPerWeek) => change({ sessionsPerWeek })}
        />
      </FieldPair>
      <AmountField
        label={t('trainingPlanner.ai.sessionMinutes')}
        value={fields.sessionMinutes}
        onChange={(sessionMinutes) => change({ sessionMinutes })}
      />
      <View style={styles.apart}>
        <NoteLine>
          {t('trainingPlanner.ai.intensityFixed', { value: wordFor('activity', FIXED_INTENSITY, t) })}
        </NoteLine>
      </View>
      <FormSection icon="spa" title={t('trainingPlanner.ai.recoverySection')} />
      <View style={styles.apart}>
        <FormChoice
          layout="row"
          options={[
            { value: 'yes', label: t('common.yes'), icon: 'check_circle' },
            { value: 'no', label: t('common.no'), icon: 'cancel' },
          ]}
          value={fields.recovery}
          onChange={(recovery) => change({ recovery })}
        />
      </View>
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

// What has no label of its own.
const styles = StyleSheet.create({ apart: { marginTop: 14 } });
