import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldPair, FormTextArea, LockedField } from '@/shell/uiKit';

import { typeName } from '../parts/words';
import { RESERVATION_TYPES } from '../records';
import type { BookFor, BookingFields } from './bookingFields';
import { DurationField } from './TimeFields';

interface Props {
  bookFor: BookFor;
  fields: BookingFields;
  change: (changes: Partial<BookingFields>) => void;
}

/** What the place is for, and how long where that is all there is to choose. */
export function PurposeFields({ bookFor, fields, change }: Props) {
  const { t } = useTranslation();
  const { slot, type, reason } = fields;
  const purpose =
    bookFor === 'self' ? (
      <LockedField icon="sports_score" label={t('reservations.reservationType')} value={typeName(type, t)} />
    ) : (
      <ChoiceSelect
        label={t('reservations.reservationType')}
        placeholder={t('reservations.selectType')}
        choices={RESERVATION_TYPES.map((id) => ({ id, name: typeName(id, t) }))}
        value={type}
        storedName={type}
        onChange={(id) => change({ type: id })}
      />
    );
  return (
    <>
      {slot && !slot.gap ? (
        <FieldPair>
          <DurationField slot={slot} fields={fields} change={change} />
          {purpose}
        </FieldPair>
      ) : (
        purpose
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
