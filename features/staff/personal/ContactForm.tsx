import { DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import { recordIn } from '@/data/shared/rows';
import { useTranslation } from '@/i18n/useTranslation';
import { joinPhone, splitPhone } from '@/shell/phone/splitPhone';
import { changesIn, FormPhoneField, FormTextInput, isGiven, isKept } from '@/shell/uiKit';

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

interface Entries {
  /** The contact that is edited. */
  before?: EmergencyContact;
  name: string;
  relationship: string;
  dial: string;
  number: string;
}

const EMPTY: Entries = { name: '', relationship: '', dial: DEFAULT_DIAL_CODE, number: '' };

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
      mergedAsOne={[['dial', 'number']]}
      write={useSaveEmergencyContact(owner)}
      inputOf={(form) => {
        const input = inputOf(form.values);
        const isComplete =
          isGiven(form, 'name', 'relationship') && (input.phone || isKept(form, 'dial', 'number'));
        return isComplete
          ? { before: form.values.before, input: changesIn(inputOf(form.start), input, []) }
          : undefined;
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

const entriesOf = (before: EmergencyContact): Entries => ({
  before,
  name: before.name,
  relationship: before.relationship,
  ...splitPhone(before.phone),
});

const inputOf = ({ name, relationship, dial, number }: Entries) => ({
  name: name.trim(),
  relationship: relationship.trim(),
  phone: joinPhone(dial, number),
});
