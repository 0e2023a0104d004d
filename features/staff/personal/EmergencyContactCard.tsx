import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { reach } from '@/shell/reach';
import { askFirst, Avatar, PrimaryAction } from '@/shell/uiKit';

import { useDeleteEmergencyContact } from '../hooks';
import { EditableRows, useEditing } from '../parts/EditableRows';
import { Line, LineActions } from '../parts/Line';
import { NothingYet } from '../parts/NothingYet';
import { CardSection, ProfileCard } from '../parts/ProfileCard';
import { IconAction, useReadOnly } from '../parts/ProfileReadOnly';
import type { EmergencyContact, PersonaDetails } from '../records';
import { ContactForm } from './ContactForm';

export function EmergencyContactCard({ profile }: { profile: PersonaDetails }) {
  const { t } = useTranslation();
  const { emergencyContacts: contacts } = profile;
  const readOnly = useReadOnly();
  const editing = useEditing(contacts);
  const { mutateAsync: remove } = useDeleteEmergencyContact(profile);
  const askToRemove = ({ id, name }: EmergencyContact) =>
    askFirst({
      title: t('members.profile.deleteContactTitle'),
      message: t('members.profile.deleteContactBody', { name }),
      act: () => remove(id),
    });
  const [first] = contacts;
  const callFirst = t('members.profile.callEmergencyContact');
  return (
    <ProfileCard
      icon="emergency"
      title={t('members.profile.emergencyContact')}
      description={t('members.profile.emergencyContactHint')}
      action={
        !editing.at && <IconAction icon="add" label={t('members.profile.addContact')} onPress={editing.add} />
      }
    >
      <CardSection>
        {contacts.length === 0 && !editing.at && (
          <NothingYet
            icon="emergency"
            title={t('members.profile.noContactsTitle')}
            hint={readOnly ? undefined : t('members.profile.noContactsHint')}
          />
        )}
        <EditableRows
          rows={contacts}
          editing={editing}
          editor={(row) => <ContactForm owner={profile} id={row?.id} onClose={editing.end} />}
        >
          {(contact) => (
            <Line
              mark={<Avatar size={36} initials={[...contact.name.trim()][0]?.toUpperCase() ?? '?'} />}
              title={inOneLine([contact.name, contact.relationship]) || '—'}
              detail={contact.phone || '—'}
            >
              {!contact.noId && (
                <LineActions
                  name={contact.name}
                  onEdit={() => editing.edit(contact)}
                  onDelete={() => askToRemove(contact)}
                />
              )}
            </Line>
          )}
        </EditableRows>
        {first?.phone && (
          <PrimaryAction
            icon="call"
            label={callFirst}
            accessibilityLabel={`${callFirst}: ${first.name}`}
            onPress={() => reach(`tel:${first.phone}`)}
          />
        )}
      </CardSection>
    </ProfileCard>
  );
}
