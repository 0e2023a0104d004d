import { DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { recordIn } from '@/data/shared/rows';
import { useTranslation } from '@/i18n/useTranslation';
import { joinPhone, splitPhone } from '@/shell/phone/splitPhone';
import { FormPhoneField, FormTextInput } from '@/shell/uiKit';

import { getStoredProfile } from '../calls';
import { useSaveEmergencyContact } from '../hooks';
import { EditorPanel } from '../parts/EditorPanel';
import type { EmergencyContact, Owner } from '../records';

interface Props {
  owner: Owner;
  /** Absent for a new contact. */
  id?: string;
  onClose: () => void;
}

const EMPTY = { name: '', relationship: '', dial: DEFAULT_DIAL_CODE, number: '', storedPhone: '' };

export function ContactForm({ owner, id, onClose }: Props) {
  const { t } = useTranslation();
  const readStored = async () => {
    const { emergencyContacts } = await getStoredProfile(owner);
    return entriesOf(recordIn(emergencyContacts, id ?? ''));
  };
  return (
    <EditorPanel
      empty={EMPTY}
      read={id === undefined ? 'new' : readStored}
      together={[['dial', 'number']]}
      write={useSaveEmergencyContact(owner)}
      inputOf={({ dial, number, storedPhone, ...entries }) => {
        const [name, relationship] = [entries.name.trim(), entries.relationship.trim()];
        const phone = joinPhone(dial, number, storedPhone);
        return name && relationship && phone ? { id, input: { name, relationship, phone } } : undefined;
      }}
      onClose={onClose}
    >
      {({ name, relationship, dial, number }, change) => (
        <>
          <FormTextInput
            label={t('members.profile.contactName')}
            placeholder={t('members.profile.contactNamePlaceholder')}
            autoCapitalize="words"
            value={name}
            onChangeText={(text) => change({ name: text })}
          />
          <FormTextInput
            label={t('members.profile.relationship')}
            placeholder={t('members.profile.relationshipPlaceholder')}
            autoCapitalize="words"
            value={relationship}
            onChangeText={(text) => change({ relationship: text })}
          />
          <FormPhoneField
            label={t('members.profile.phoneNumber')}
            dialCode={dial}
            onDialCodeChange={(code) => change({ dial: code })}
            value={number}
            onChangeText={(text) => change({ number: text })}
          />
        </>
      )}
    </EditorPanel>
  );
}

const entriesOf = ({ name, relationship, phone }: EmergencyContact) => ({
  name,
  relationship,
  ...splitPhone(phone),
  storedPhone: phone,
});
