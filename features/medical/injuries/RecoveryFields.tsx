import { useDayNow } from '@/core/dates/useToday';
import { injuryStatusName } from '@/features/medical/shared/injuryTones';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, DateField, FieldLabel, FieldPair, FormChoice } from '@/shell/uiKit';

import { useInjuryLookup } from './hooks';
import type { RecoveryStep } from './recovery';

interface Props {
  /** The choice between the two is what the form is for. */
  required?: boolean;
  step: RecoveryStep;
  change: (changes: Partial<RecoveryStep>) => void;
  status: { label: string; placeholder: string; storedName?: string };
  /** The first days that can be chosen. */
  from: { recovery?: string; expected: string };
}

export function RecoveryFields({ required = false, step, change, status, from }: Props) {
  const { t } = useTranslation();
  const today = useDayNow();
  const statuses = useInjuryLookup('injury_status');
  return (
    <>
      <FieldLabel required={required}>{t('medical.field.recoveryStatus')}</FieldLabel>
      <FormChoice
        layout="row"
        value={step.isRecovered ? 'recovered' : 'healing'}
        onChange={(value) => change({ isRecovered: value === 'recovered' })}
        options={[
          {
            value: 'recovered',
            label: t('medical.choice.recovered'),
            subtitle: t('medical.choice.recoveredSub'),
          },
          {
            value: 'healing',
            label: t('medical.choice.inRecovery'),
            subtitle: t('medical.choice.inRecoverySub'),
          },
        ]}
      />
      {step.isRecovered ? (
        <DateField
          label={t('medical.field.recoveryDate')}
          notBefore={from.recovery}
          maxDate={today}
          value={step.recoveryDate}
          onChange={(date) => change({ recoveryDate: date })}
        />
      ) : (
        <FieldPair>
          <ChoiceSelect
            {...status}
            storedName={injuryStatusName(status.storedName ?? '', t)}
            choices={(statuses.data ?? []).map((one) => ({ ...one, name: injuryStatusName(one.name, t) }))}
            query={statuses}
            value={step.injuryStatusId || (status.storedName ?? '')}
            onChange={(id) => change({ injuryStatusId: id })}
          />
          <DateField
            label={t('medical.field.expectedRecoveryDate')}
            notBefore={from.expected}
            value={step.expectedRecoveryDate}
            onChange={(date) => change({ expectedRecoveryDate: date })}
          />
        </FieldPair>
      )}
    </>
  );
}
