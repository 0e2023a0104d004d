import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FormTextArea, LockedField } from '@/shell/uiKit';

import { typeName } from '../parts/words';
import { RESERVATION_TYPES } from '../records';
import type { BookFor, BookingFields } from './bookingFields';

interface Props {
  bookFor: BookFor;
  fields: BookingFields;
  change: (changes: Partial<BookingFields>) => void;
}

/** What the place is for. */
export function PurposeFields({ bookFor, fields: { type, reason }, change }: Props) {
  const { t } = useTranslation();
  return (
    <>
      {bookFor === 'self' ? (
        <LockedField
          icon="sports_score"
          label={t('reservations.reservationType')}
          value={typeName(type, t)}
        />
      ) : (
        <ChoiceSelect
          label={t('reservations.reservationType')}
          placeholder={t('reservations.selectType')}
          choices={RESERVATION_TYPES.map((id) => ({ id, name: typeName(id, t) }))}
          value={type}
          storedName={type}
          onChange={(id) => change({ type: id })}
        />
      )}
      <FormTextArea
        required={false}
        label={t('reservations.reason')}
        placeholder={t('reservations.reasonPlaceholder')}
        value={reason}
        onChangeText={(text) => change({ reason: text })}
      />
    </>
  );
}
