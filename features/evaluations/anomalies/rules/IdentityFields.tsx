import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FormTextArea, FormTextInput } from '@/shell/uiKit';

import { SEVERITIES } from '../values';
import type { Fields } from './fields';

interface Props {
  fields: Fields;
  change: (changes: Partial<Fields>) => void;
}

export function IdentityFields({ fields, change }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <FormTextInput
        icon="label"
        label={t('coachEvaluations.anomalies.rules.nameEn')}
        placeholder={t('coachEvaluations.anomalies.rules.namePlaceholder')}
        value={fields.nameEn}
        onChangeText={(nameEn) => change({ nameEn })}
      />
      <FormTextInput
        icon="translate"
        required={false}
        label={t('coachEvaluations.anomalies.rules.nameAr')}
        placeholder={t('coachEvaluations.anomalies.rules.namePlaceholder')}
        value={fields.nameAr}
        onChangeText={(nameAr) => change({ nameAr })}
      />
      <FormTextArea
        required={false}
        label={t('coachEvaluations.anomalies.rules.description')}
        placeholder={t('coachEvaluations.anomalies.rules.descriptionPlaceholder')}
        value={fields.description}
        onChangeText={(description) => change({ description })}
      />
      <ChoiceSelect
        label={t('coachEvaluations.anomalies.rules.severity')}
        hint={t('coachEvaluations.anomalies.rules.severityHint')}
        choices={SEVERITIES.map((id) => ({ id, name: t(`coachEvaluations.severity.${id}`) }))}
        value={fields.severity}
        onChange={(severity) => change({ severity })}
      />
    </>
  );
}
