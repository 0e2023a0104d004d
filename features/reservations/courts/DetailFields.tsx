import { useTranslation } from '@/i18n/useTranslation';
import { FieldLabel, FieldPair, FormChoice, FormTextInput } from '@/shell/uiKit';

import type { CourtFields } from './courtFields';

interface Props {
  fields: CourtFields;
  change: (changes: Partial<CourtFields>) => void;
}

/** What a court may do without. */
export function DetailFields({ fields, change }: Props) {
  const { t } = useTranslation();
  const text = (name: 'location' | 'capacity' | 'memberPrice' | 'nonMemberPrice' | 'slotDurationHours') => ({
    required: false,
    value: fields[name],
    onChangeText: (value: string) => change({ [name]: value }),
  });
  return (
    <>
      <FormTextInput
        {...text('capacity')}
        label={t('reservations.capacity')}
        placeholder={t('reservations.capacityPlaceholder')}
        keyboardType="number-pad"
      />
      <FieldLabel required={false}>{t('reservations.indoorOutdoor')}</FieldLabel>
      <FormChoice
        options={[
          { value: 'indoor', label: t('reservations.indoor') },
          { value: 'outdoor', label: t('reservations.outdoor') },
        ]}
        value={fields.indoorOutdoor}
        onChange={(indoorOutdoor) => change({ indoorOutdoor })}
      />
      <FormTextInput
        {...text('location')}
        label={t('reservations.location')}
        placeholder={t('reservations.locationPlaceholder')}
      />
      <FieldPair>
        <FormTextInput
          {...text('memberPrice')}
          label={t('reservations.memberPrice')}
          placeholder={t('reservations.memberPricePlaceholder')}
          keyboardType="decimal-pad"
        />
        <FormTextInput
          {...text('nonMemberPrice')}
          label={t('reservations.nonMemberPrice')}
          placeholder={t('reservations.nonMemberPricePlaceholder')}
          keyboardType="decimal-pad"
        />
      </FieldPair>
      <FormTextInput
        {...text('slotDurationHours')}
        label={t('reservations.slotDuration')}
        placeholder={t('reservations.slotDurationPlaceholder')}
        keyboardType="decimal-pad"
      />
    </>
  );
}
