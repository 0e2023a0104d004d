/*
 * Shows the form fields, choices, cards and dialogs as gallery pieces, each group drawn by its own
 * component with sample data. Most values live in local state and go back into the field through
 * its change handler, so the fields can be really used. Others are fixed and have handlers that do
 * nothing, which holds a field in one particular state. Some groups let two fields share one
 * state, so a change in one shows in the other. The exported list at the end ties each group to a
 * name and a render function.
 */
import { useState } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { AddRowButton } from '@/ui/form/field/AddRowButton';
import { FieldLabel } from '@/ui/form/field/FieldLabel';
import { FormCheckbox } from '@/ui/form/field/FormCheckbox';
import { FormChoice } from '@/ui/form/field/FormChoice';
import { FormEmailField } from '@/ui/form/field/FormEmailField';
import { FormPasswordField } from '@/ui/form/field/FormPasswordField';
import { FormPhoneField } from '@/ui/form/field/FormPhoneField';
import { FormPhotoField } from '@/ui/form/field/FormPhotoField';
import { FormTextArea } from '@/ui/form/field/FormTextArea';
import { FormTextInput } from '@/ui/form/field/FormTextInput';
import { FormTimeField } from '@/ui/form/field/FormTimeField';
import { FormToggle } from '@/ui/form/field/FormToggle';
import { ListedInput } from '@/ui/form/field/ListedInput';
import { ListedItem } from '@/ui/form/field/ListedItem';
import { LockedField } from '@/ui/form/field/LockedField';
import type { PickedPhoto } from '@/ui/form/field/photos';
import { PinField } from '@/ui/form/field/PinField';
import { FormCard } from '@/ui/form/FormCard';
import { FormSection } from '@/ui/form/FormSection';
import { MessageWriter } from '@/ui/form/MessageWriter';
import { Card } from '@/ui/surface/Card';

import type { GalleryPiece } from '../registry';
import { FormDialogs } from './formDialogs';

/**
 * Mixes editable fields with fixed ones. The email with an error, the locked sport and the empty
 * strengths area pass constants and empty handlers, so typing can't move them out of the state
 * they show.
 */
function TextFields() {
  const { t } = useTranslation();
  const [name, setName] = useState('');
  // The translation is read only for the first render; a later change of language leaves this text
  // as it was, since it then belongs to the state.
  const [club, setClub] = useState(t('sports.teamForm.addSubtitle'));
  // Four copies, each ending in a line break, give the text area several lines to hold from the
  // start.
  const [notes, setNotes] = useState(`${t('sports.teamForm.attendancePerLockedHint')}\n`.repeat(4));
  const [password, setPassword] = useState('open sesame');
  // Kept as text, not as a number, so that half-typed input such as '68.' survives between key
  // presses.
  const [weight, setWeight] = useState('68.5');
  return (
    <Card>
      <FormTextInput
        label={t('sports.teamForm.teamName')}
        placeholder={t('sports.teamForm.teamNamePlaceholder')}
        hint={t('settings.branchForm.nameHint')}
        value={name}
        onChangeText={setName}
      />
      <FormTextInput
        label={t('common.name')}
        icon="groups"
        value={club}
        onChangeText={setClub}
        required={false}
      />
      <FormTextInput
        label={t('athletes.form.weightKg')}
        keyboardType="decimal-pad"
        value={weight}
        onChangeText={setWeight}
        required={false}
      />
      <FormTextInput
        label={t('common.email')}
        keyboardType="email-address"
        autoCapitalize="none"
        icon="email"
        value="coach@club"
        onChangeText={() => {}}
        error={t('common.required')}
      />
      <FormTextInput
        label={t('sports.sport')}
        value={t('sports.teamForm.mixed')}
        onChangeText={() => {}}
        editable={false}
        hint={t('sports.teamForm.sportLockedHint')}
      />
      <LockedField
        label={t('reservations.bookedFor')}
        value="Omar Hassan"
        hint={t('reservations.bookedForLockedHint')}
      />
      <FormTextArea
        label={t('coachEvaluations.form.strengths')}
        placeholder={t('coachEvaluations.form.strengthsPlaceholder')}
        value=""
        onChangeText={() => {}}
      />
      <FormTextArea
        label={t('coachEvaluations.form.comments')}
        required={false}
        value={notes}
        onChangeText={setNotes}
      />
      <FormPasswordField value={password} onChangeText={setPassword} />
    </Card>
  );
}

/**
 * Shows a choice between two plain options, one whose options carry icons and a subtitle, then a
 * toggle and three checkboxes.
 */
function Choices() {
  const { t } = useTranslation();
  // The union matches the option values below, so a misspelt option is a type error; `null` stands
  // for nothing chosen.
  const [gender, setGender] = useState<'boys' | 'girls' | null>('boys');
  // Typed as a plain string, unlike `gender`, so the compiler does not tie it to the options
  // listed below.
  const [way, setWay] = useState<string | null>('manual');
  const [on, setOn] = useState(true);
  // Drives two checkboxes at once: the second shows the opposite and flips the state whatever
  // value it is handed. From true, pressing the second one unticks the first and ticks itself. The
  // third is disabled and fixed as ticked.
  const [checked, setChecked] = useState(true);
  return (
    <Card>
      <FormSection icon="tune" title={t('common.status')} subtitle={t('sports.teamForm.addSubtitle')} />
      <FieldLabel>{t('sports.teamForm.gender')}</FieldLabel>
      <FormChoice
        value={gender}
        onChange={setGender}
        options={[
          { value: 'boys', label: t('sports.teamForm.boys') },
          { value: 'girls', label: t('sports.teamForm.girls') },
        ]}
      />
      <FieldLabel required={false}>{t('common.select')}</FieldLabel>
      <FormChoice
        value={way}
        onChange={setWay}
        options={[
          {
            value: 'manual',
            icon: 'edit_note',
            label: t('trainingPlanner.requests.writeManually'),
            subtitle: t('trainingPlanner.requests.writeManuallySubtitle'),
          },
          { value: 'other', icon: 'auto_awesome', label: t('common.optional') },
        ]}
      />
      <FormToggle icon="push_pin" label={t('common.active')} value={on} onValueChange={setOn} />
      <FormCheckbox
        label={t('common.confirm')}
        hint={t('settings.branchForm.locationHint')}
        value={checked}
        onValueChange={setChecked}
      />
      <FormCheckbox
        label={t('common.optional')}
        value={!checked}
        onValueChange={() => setChecked(!checked)}
      />
      <FormCheckbox label={t('common.required')} value onValueChange={() => {}} disabled />
    </Card>
  );
}

/**
 * Times travel as 'HH:MM' text, and '' means none chosen yet. The field showing '24:00' is fixed,
 * to display the end of the day, which lies past the last ordinary time of '23:59'.
 */
function TimeFields() {
  const { t } = useTranslation();
  // Shared by the first field and the compact one at the bottom, so setting either moves both. The
  // compact one has no visible label and names itself through its accessibility label.
  const [time, setTime] = useState('14:30');
  // Starts empty beside a short list of allowed times with uneven gaps: ten minutes from 18:00 to
  // 18:10, then fifty to 19:00.
  const [late, setLate] = useState('');
  return (
    <Card>
      <FormTimeField label={t('common.time')} value={time} onChange={setTime} />
      <FormTimeField
        label={t('common.time')}
        value={late}
        onChange={setLate}
        allowedTimes={['18:00', '18:10', '19:00']}
      />
      <FormTimeField label={t('common.time')} value="24:00" onChange={() => {}} hint={t('common.optional')} />
      <FormTimeField
        accessibilityLabel={t('common.time')}
        value={time}
        onChange={setTime}
        compact
        style={{ marginTop: 16, width: 150 }}
      />
    </Card>
  );
}

/**
 * A picture held wholly in its own address, so showing it needs no request. Each '#' of a colour
 * is written as %23, because a bare '#' in a URI starts the fragment and would cut the picture off
 * there.
 */
const STORED =
  'data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><rect width="8" height="8" fill="%232f6f5e"/><circle cx="4" cy="3.2" r="1.5" fill="%23f2e6c9"/><path d="M1 8a3 3 0 0 1 6 0" fill="%23f2e6c9"/></svg>';

/**
 * Shows a field without a picture, one with a stored picture to fall back on, and one with a
 * picked photo whose name is very long. The last is fixed.
 */
function PhotoFields() {
  const { t } = useTranslation();
  // Shared by the first two fields, so a photo picked in one appears in both.
  const [photo, setPhoto] = useState<PickedPhoto | null>(null);
  // Kept apart from the picked photo: removing the existing picture clears only this, and leaves
  // `photo` alone.
  const [stored, setStored] = useState<string | null>(STORED);
  // Spread into all three fields before their own props, so a prop written after the spread would
  // win over a text of the same name.
  const texts = {
    title: t('sports.teamForm.uploadImage'),
    hint: t('sports.teamForm.imageHint'),
    permissionTitle: t('sports.permissionNeeded'),
    permissionMessage: t('sports.teamForm.photoPermission'),
  };
  return (
    <Card>
      <FormPhotoField {...texts} label={t('common.select')} value={photo} onChange={setPhoto} />
      <FormPhotoField
        {...texts}
        label={t('common.update')}
        round
        value={photo}
        onChange={setPhoto}
        fallbackUri={stored}
        onRemoveExisting={() => setStored(null)}
      />
      <FormPhotoField
        {...texts}
        label={t('common.edit')}
        value={{ uri: STORED, name: 'a photo with a very long name from a camera.jpeg', type: 'image/jpeg' }}
        onChange={() => {}}
      />
    </Card>
  );
}

/**
 * The dial code and the number are separate values, so changing the code leaves the typed digits
 * as they are. The last field is fixed, with an empty code and a number that contains spaces.
 */
function PhoneFields() {
  const { t } = useTranslation();
  const [dialCode, setDialCode] = useState('+20');
  const [number, setNumber] = useState('');
  const [email, setEmail] = useState('coach@club');
  return (
    <Card>
      <FormEmailField value={email} onChangeText={setEmail} />
      <FormPhoneField
        dialCode={dialCode}
        onDialCodeChange={setDialCode}
        value={number}
        onChangeText={setNumber}
      />
      <FormPhoneField
        label={t('settings.general.clubPhone')}
        dialCode=""
        onDialCodeChange={setDialCode}
        value="0100 123 4567"
        onChangeText={() => {}}
        required={false}
        hint={t('common.optional')}
      />
    </Card>
  );
}

/**
 * Shows the card in three conditions: ready with nothing to load, waiting for data, and failed to
 * load. The `needs` list is what differs between them, and the last two have no fields.
 */
function FormCards() {
  const { t } = useTranslation();
  const [name, setName] = useState('');
  // `null` means no place has been chosen; latitude and longitude are set and cleared together as
  // one object.
  const [pin, setPin] = useState<{ lat: number; lng: number } | null>(null);
  const [saving, setSaving] = useState(false);
  // Stores nothing: it only turns the submitting state on, and a timer turns it off after 1500 ms.
  const save = () => {
    setSaving(true);
    setTimeout(() => setSaving(false), 1500);
  };
  // Spread into all three cards, so saving in the first marks the others as submitting too. Only
  // `canSubmit` is set per card; the first asks for a name that isn't '', and a single space is
  // enough.
  const form = { onSubmit: save, submitting: saving, submitLabel: t('common.save') };
  // The shape of a query that has neither data nor an error yet. The third card spreads it and
  // adds an error, which makes it a failed one.
  const waiting = { data: undefined, error: null, refetch: () => {} };
  return (
    <>
      <FormCard {...form} needs={[]} canSubmit={name !== ''}>
        <FormTextInput label={t('common.name')} value={name} onChangeText={setName} />
        <PinField
          label={t('settings.branchForm.locationLabel')}
          placeholder={t('settings.branchForm.locationPlaceholder')}
          hint={t('settings.branchForm.locationHint')}
          openLabel={t('settings.branchForm.locationA11y')}
          clearLabel={t('settings.branchForm.clearLocationA11y')}
          pin={pin}
          onChange={setPin}
        />
      </FormCard>
      <FormCard {...form} needs={[waiting]} canSubmit>
        {null}
      </FormCard>
      <FormCard {...form} needs={[{ ...waiting, error: new Error() }]} canSubmit>
        {null}
      </FormCard>
    </>
  );
}

/**
 * Shows rows that can be removed, a stored row, an editable row, a button that adds rows and a
 * message writer whose send resolves at once.
 */
function Gathered() {
  const { t } = useTranslation();
  // Each text doubles as the React key and as what removal compares, so the entries need to
  // differ. Adding appends the current length as text: from these two entries, the first press
  // adds '2' and the next adds '3'.
  const [names, setNames] = useState(['Omar Hassan', t('sports.teamForm.addSubtitle')]);
  // The remove button of this row empties the text instead of taking the row away.
  const [typed, setTyped] = useState('');
  return (
    <Card style={{ gap: 8 }}>
      {names.map((name) => (
        <ListedItem
          key={name}
          icon="person"
          text={name}
          removeLabel={t('common.remove')}
          onRemove={() => setNames(names.filter((other) => other !== name))}
        />
      ))}
      <ListedItem
        stored
        icon="description"
        text="Contract.pdf"
        removeLabel={t('common.delete')}
        onRemove={() => {}}
      />
      <ListedInput
        label={t('qrcodes.optionN', { n: 1 })}
        placeholder={t('qrcodes.optionN', { n: 1 })}
        value={typed}
        onChangeText={setTyped}
        isNew={false}
        removeIcon="close"
        removeLabel={t('common.remove')}
        onRemove={() => setTyped('')}
      />
      <AddRowButton label={t('common.add')} onPress={() => setNames([...names, String(names.length)])} />
      <MessageWriter
        place="gallery"
        send={() => Promise.resolve()}
        failTitle={t('common.error')}
        placeholder={t('chat.messagePlaceholder')}
        label={t('chat.message')}
        sendLabel={t('chat.send')}
      />
    </Card>
  );
}

/**
 * Each `render` returns a component element instead of calling the component, so the state and
 * hooks belong to that piece and not to whoever calls `render`.
 */
export const pieces: GalleryPiece[] = [
  { name: 'Text fields', render: () => <TextFields /> },
  { name: 'Choices', render: () => <Choices /> },
  { name: 'Time fields', render: () => <TimeFields /> },
  { name: 'Photo fields', render: () => <PhotoFields /> },
  { name: 'Phone fields', render: () => <PhoneFields /> },
  { name: 'What a form gathers', render: () => <Gathered /> },
  { name: 'FormCard', render: () => <FormCards /> },
  { name: 'FormModal', render: () => <FormDialogs /> },
];
