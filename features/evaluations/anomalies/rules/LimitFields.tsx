import type { ComponentProps } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldPair, FormTextInput } from '@/shell/uiKit';

import { thresholdsOf } from './fields';
import type { Fields } from './fields';
import { TIME_WINDOW_UNITS, WINDOW_TYPES } from './records';
import type { AnomalyRule } from './records';

interface Props {
  base: AnomalyRule;
  fields: Fields;
  change: (changes: Partial<Fields>) => void;
}

/** The time that a detector looks at, and how strictly. */
export function LimitFields({ base, fields, change }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <FieldPair>
        <NumberField
          label={t('coachEvaluations.anomalies.rules.windowValue')}
          placeholder="1"
          value={fields.windowValue}
          onChangeText={(windowValue) => change({ windowValue })}
        />
        <ChoiceSelect
          required={false}
          label={t('coachEvaluations.anomalies.rules.windowUnit')}
          placeholder={t('coachEvaluations.anomalies.rules.windowUnit')}
          choices={TIME_WINDOW_UNITS.map((id) => ({ id, name: t(`coachEvaluations.timeWindowUnit.${id}`) }))}
          value={fields.windowUnit ?? ''}
          onChange={(windowUnit) => change({ windowUnit })}
        />
      </FieldPair>
      <ChoiceSelect
        required={false}
        label={t('coachEvaluations.anomalies.rules.windowType')}
        placeholder={t('coachEvaluations.anomalies.rules.windowTypeNone')}
        hint={t('coachEvaluations.anomalies.rules.windowTypeHint')}
        choices={WINDOW_TYPES.map((id) => ({ id, name: t(`coachEvaluations.windowType.${id}`) }))}
        value={fields.windowType ?? ''}
        onChange={(windowType) => change({ windowType })}
      />
      {thresholdsOf(base).map((name) => (
        <NumberField
          key={name}
          label={t(`coachEvaluations.anomalies.rules.threshold.${name}`)}
          hint={t(`coachEvaluations.anomalies.rules.thresholdHint.${name}`)}
          placeholder="0"
          keyboardType={name === 'score_percentage' ? 'decimal-pad' : 'number-pad'}
          value={fields.thresholds[name]}
          onChangeText={(text) => change({ thresholds: { ...fields.thresholds, [name]: text } })}
        />
      ))}
    </>
  );
}

const NumberField = (field: ComponentProps<typeof FormTextInput>) => (
  <FormTextInput required={false} keyboardType="number-pad" {...field} />
);
