import { useMedicationTypes } from '@/data/medication/hooks';
import { frequencyWord, unitWord } from '@/features/medical/shared/medication/looks';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldPair, FormSection, FormTextInput } from '@/shell/uiKit';

import { DoseTimes } from './DoseTimes';
import { FREQUENCIES, isNoDose, UNITS } from './medicationFields';
import type { MedicationFields } from './medicationFields';

interface Props {
  fields: MedicationFields;
  change: (changes: Partial<MedicationFields>) => void;
}

const AS_STORED = 'stored';

/** What is taken, how much and when. */
export function DrugFields({ fields, change }: Props) {
  const { t } = useTranslation();
  const types = useMedicationTypes();
  const { stored, name, strength, typeId, quantity, unit, frequency } = fields;
  return (
    <>
      <FormSection icon="medication" title={t('medical.medication.form.drugSection')} />
      <FormTextInput
        label={t('medical.medication.form.name')}
        placeholder={t('medical.medication.form.namePlaceholder')}
        icon="medication"
        value={name}
        onChangeText={(text) => change({ name: text })}
      />
      <FormTextInput
        required={false}
        label={t('medical.medication.form.strength')}
        placeholder={t('medical.medication.form.strengthPlaceholder')}
        value={strength}
        onChangeText={(text) => change({ strength: text })}
      />
      <ChoiceSelect
        required={false}
        label={t('medical.medication.form.type')}
        placeholder={t('medical.medication.form.pickType')}
        choices={types.data ?? []}
        query={types}
        value={typeId || (stored?.typeName ? AS_STORED : '')}
        storedName={stored?.typeName}
        onChange={(id) => change({ typeId: id })}
      />
      <FormSection icon="schedule" title={t('medical.medication.form.doseSection')} />
      <FieldPair>
        <FormTextInput
          label={t('medical.medication.form.quantity')}
          placeholder="1"
          keyboardType="decimal-pad"
          error={isNoDose(quantity) ? t('form.aboveZero') : undefined}
          value={quantity}
          onChangeText={(text) => change({ quantity: text })}
        />
        <ChoiceSelect
          label={t('medical.medication.form.unit')}
          choices={UNITS.map((id) => ({ id: id as string, name: unitWord(id, t) }))}
          value={unit}
          storedName={unit}
          onChange={(id) => change({ unit: id })}
        />
      </FieldPair>
      <ChoiceSelect
        label={t('medical.medication.form.frequency')}
        choices={FREQUENCIES.map((id) => ({ id: id as string, name: frequencyWord(id, t) }))}
        value={frequency}
        storedName={frequency}
        onChange={(id) => change({ frequency: id })}
      />
      <DoseTimes fields={fields} change={change} />
    </>
  );
}
