import { severityName } from '@/features/medical/shared/injuryTones';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect } from '@/shell/uiKit';

import type { InjuryFields } from './fields';
import { useInjuryLookup } from './hooks';

interface Props {
  fields: InjuryFields;
  change: (changes: Partial<InjuryFields>) => void;
}

/** What the injury is described with. */
export function InjuryChoices({ fields, change }: Props) {
  const { t } = useTranslation();
  const { stored } = fields;
  const types = useInjuryLookup('injury_type');
  const areas = useInjuryLookup('injury_location');
  const severities = useInjuryLookup('injury_severity');
  const treatments = useInjuryLookup('treatment_type');
  // A stored choice shows by its name where its id isn't known, or isn't in the list any more.
  const shown = (id: string, name = '') => ({ value: id || name, storedName: name });
  return (
    <>
      <ChoiceSelect
        {...shown(fields.injuryTypeId, stored?.injuryType.name)}
        label={t('medical.field.injuryType')}
        placeholder={t('medical.field.selectInjuryType')}
        choices={types.data ?? []}
        query={types}
        onChange={(id) => change({ injuryTypeId: id })}
      />
      <ChoiceSelect
        {...shown(fields.injuryAreaId, stored?.injuryArea.name)}
        label={t('medical.field.injuryArea')}
        placeholder={t('medical.field.selectInjuryArea')}
        choices={areas.data ?? []}
        query={areas}
        onChange={(id) => change({ injuryAreaId: id })}
      />
      <ChoiceSelect
        {...shown(fields.severityId, severityName(stored?.severity.name ?? '', t))}
        label={t('medical.field.severity')}
        placeholder={t('medical.field.selectSeverity')}
        choices={(severities.data ?? []).map((one) => ({ ...one, name: severityName(one.name, t) }))}
        query={severities}
        onChange={(id) => change({ severityId: id })}
      />
      <ChoiceSelect
        {...shown(fields.treatmentTypeId, stored?.treatmentType.name)}
        label={t('medical.field.injuryTreatment')}
        placeholder={t('medical.field.selectInjuryTreatment')}
        choices={treatments.data ?? []}
        query={treatments}
        onChange={(id) => change({ treatmentTypeId: id })}
      />
    </>
  );
}
