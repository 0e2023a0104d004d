/*
 * Adds a rival or edits a stored one in the same form. The fields start from NEW_RIVAL or from the
 * detail that is fetched and passed through fieldsOf. On saving, inputOf turns them into what is
 * sent: everything and the sport for a new rival, just the differences from the start for an edit.
 */
import { writtenName } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';
import { useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import {
  changesIn,
  ChoiceSelect,
  FormModal,
  FormPhotoField,
  FormSection,
  FormTextArea,
  FormTextInput,
  isGiven,
  useApiErrorText,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';
import type { PickedPhoto } from '@/shell/uiKit';

import { getRivalDetail } from './calls';
import { useCreateRival, useUpdateRival } from './hooks';
import type { Rival } from './records';

/**
 * Whether the form is open hangs on form, not on form.rival, which is undefined both when the form
 * is closed and when a rival is being added.
 */
interface Props {
  /** The form is open while there is one; it adds a rival unless it is given one to edit. */
  form: { rival?: RowId } | undefined;
  /** Of a new rival that was refused. */
  failTitle?: string;
  onClose: () => void;
}

interface Fields {
  /**
   * Set when editing. With it inputOf can tell a crest that was removed from one that never was.
   */
  stored?: Rival;
  name: string;
  sportId: string;
  notes: string;
  logo: PickedPhoto | null;
  /** The stored crest, until it is removed. */
  logoUrl: string | null;
}

const NEW_RIVAL: Fields = { name: '', sportId: '', notes: '', logo: null, logoUrl: null };
const CREST_FILES = ['png', 'jpg', 'jpeg', 'webp'];

export function RivalFormModal({ form, failTitle, onClose }: Props) {
  const { t } = useTranslation();
  const errorText = useApiErrorText();
  const rival = form?.rival;
  const sports = useSports();
  // The form is handed no more than a row id, so an edit reads the rival's detail first and fills
  // the fields from that.
  const entries = useFormValues(
    form !== undefined,
    NEW_RIVAL,
    rival ? async () => fieldsOf(await getRivalDetail(rival.id)) : 'new',
  );
  const { values: fields, change } = entries;
  const { stored, name, sportId, notes, logo, logoUrl } = fields;

  const adding = useCreateRival();
  const updating = useUpdateRival();
  // The caller's failTitle applies just to adding; a failed edit has its own title.
  const saving = useFormSave(
    entries,
    rival ? t('errors.saveFailedTitle') : (failTitle ?? t('rivals.addError')),
    onClose,
    { textOf: errorText },
  );
  const save = () => {
    if (rival) {
      // Both sides pass through inputOf so that like is compared with like: if just the notes were
      // edited, name and logo are equal on both sides. The sport is not part of inputOf, so an
      // edit does not send it, in keeping with the disabled select; a new rival gets it added
      // below.
      const input = changesIn(inputOf(entries.start), inputOf(fields), []);
      saving.send(updating, { id: rival.id, input });
    } else saving.send(adding, { ...inputOf(fields), sportId });
  };
  return (
    <FormModal
      form={entries}
      saving={saving}
      onSubmit={save}
      icon="shield"
      eyebrow={t('rivals.eyebrow')}
      title={t(rival ? 'rivals.editTitle' : 'rivals.addTitle')}
      subtitle={t(rival ? 'rivals.editSubtitle' : 'rivals.addSubtitle')}
      submitLabel={t(rival ? 'common.save' : 'rivals.addSubmit')}
      submitAccessibilityLabel={t(rival ? 'rivals.a11ySaveRival' : 'rivals.a11yAddRival')}
      canSubmit={isGiven(entries, 'name', 'sportId')}
    >
      <FormSection
        icon="badge"
        title={t('rivals.identitySection')}
        subtitle={t('rivals.identitySectionHint')}
      />
      <FormTextInput
        label={t('rivals.name')}
        placeholder={t('rivals.namePlaceholder')}
        autoCapitalize="words"
        value={name}
        onChangeText={(text) => change({ name: text })}
      />
      <ChoiceSelect
        label={t('rivals.sport')}
        placeholder={t('rivals.sportPlaceholder')}
        choices={(sports.data ?? []).map(sportChoice)}
        query={sports}
        value={sportId}
        storedName={stored?.sportName}
        onChange={(id) => change({ sportId: id })}
        disabled={!!rival}
        hint={rival && t('rivals.sportLockedHint')}
      />
      <FormSection
        icon="image"
        title={t('rivals.brandingSection')}
        subtitle={t('rivals.brandingSectionHint')}
      />
      <FormPhotoField
        label={t('rivals.logo')}
        title={t('rivals.uploadLogoTitle')}
        hint={t('rivals.uploadLogoHint')}
        icon="shield"
        accept={CREST_FILES}
        value={logo}
        onChange={(photo) => change({ logo: photo })}
        fallbackUri={logoUrl}
        onRemoveExisting={() => change({ logoUrl: null })}
        permissionTitle={t('rivals.permissionTitle')}
        permissionMessage={t('rivals.permissionBody')}
      />
      <FormTextArea
        required={false}
        label={t('rivals.notes')}
        placeholder={t('rivals.notesPlaceholder')}
        value={notes}
        onChangeText={(text) => change({ notes: text })}
      />
    </FormModal>
  );
}

/**
 * The logo has three outcomes. A newly picked photo is sent, even if the old crest was removed
 * first. With no photo, a stored crest whose logoUrl has become null gives null, which marks the
 * removal. Otherwise it is undefined: the crest is untouched, or there was none.
 */
const inputOf = ({ stored, name, notes, logo, logoUrl }: Fields) => ({
  name,
  notes,
  logo: logo ?? (stored?.logo && !logoUrl ? null : undefined),
});

/**
 * The stored crest goes into logoUrl and logo stays null, because logo is for a photo picked in
 * this form. Filling both from the store would make an unchanged crest look like a new one.
 */
const fieldsOf = (rival: Rival): Fields => ({
  stored: rival,
  name: writtenName(rival.name),
  sportId: rival.sportId,
  notes: rival.notes,
  logo: null,
  logoUrl: rival.logo,
});
