import { useBranches } from '@/data/branches/hooks';
import { getCourts } from '@/data/courts/calls';
import { useCreateCourt, useUpdateCourt } from '@/data/courts/hooks';
import type { Court } from '@/data/courts/records';
import { namedBy } from '@/data/shared/options';
import { recordIn } from '@/data/shared/rows';
import { useSports } from '@/data/sports/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import {
  Alert,
  ChoiceSelect,
  FieldPair,
  FormHint,
  FormModal,
  FormTextInput,
  RecordsSelect,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { courtChanges, fieldsOf, isComplete, NEW_COURT, toInput } from './courtFields';
import { DetailFields } from './DetailFields';
import { HourSelect } from './HourSelect';
import { OverrideFields } from './OverrideFields';

export interface CourtForm {
  /** The court that is edited; a new one without it. */
  court?: Court;
}

interface Props {
  /** The form is open while there is one. */
  form: CourtForm | undefined;
  /** Beside what every court has: the weekdays with other hours, or all else that is known of it. */
  asksFor: 'weekdays' | 'details';
  onClose: () => void;
}

const LIMITS = Array.from({ length: 10 }, (_, index) => index + 1);

export function CourtFormModal({ form, asksFor, onClose }: Props) {
  const { t } = useTranslation();
  const open = form !== undefined;
  const court = form?.court;
  const withDetails = asksFor === 'details';
  const branches = useBranches('', open);
  const sports = useSports();
  const entries = useFormValues(
    open,
    NEW_COURT,
    court ? async () => fieldsOf(recordIn(await getCourts(), court.id)) : 'new',
    [['opens', 'closes']],
  );
  const { values: fields, change } = entries;
  const { stored } = fields;

  const adding = useCreateCourt();
  const updating = useUpdateCourt();
  const saving = useFormSave(
    entries,
    t(court ? 'reservations.couldNotUpdateCourt' : 'planner.couldNotAddCourt'),
    onClose,
  );
  const save = () => {
    if (stored) {
      saving.send(updating, { id: stored.id, input: courtChanges(entries) }, () =>
        Alert.alert(t('reservations.courtUpdated'), t('reservations.courtUpdatedBody')),
      );
    } else {
      saving.send(adding, toInput(fields), () =>
        Alert.alert(t('planner.courtAdded'), t('planner.courtAddedBody')),
      );
    }
  };

  const limit = (count: number) => ({ id: String(count), name: t('reservations.limit', { count }) });
  return (
    <FormModal
      form={entries}
      saving={saving}
      onSubmit={save}
      icon="stadium"
      eyebrow={t('reservations.facilities')}
      title={t(court ? 'reservations.editCourt' : 'reservations.newCourt')}
      subtitle={t(court ? 'reservations.editCourtHint' : 'reservations.newCourtHint')}
      submitLabel={t(court ? 'reservations.saveChanges' : 'reservations.addCourt')}
      submitAccessibilityLabel={t(court ? 'reservations.saveCourtA11y' : 'planner.addCourt')}
      submittingLabel={court || !withDetails ? undefined : t('planner.adding')}
      canSubmit={isComplete(entries)}
    >
      <FormTextInput
        label={t('reservations.courtName')}
        placeholder={t('reservations.courtNamePlaceholder')}
        value={fields.name}
        onChangeText={(name) => change({ name })}
      />
      {withDetails && (
        <FormTextInput
          required={false}
          label={t('reservations.courtNameAr')}
          placeholder={t('reservations.courtNameArPlaceholder')}
          value={fields.nameAr}
          onChangeText={(nameAr) => change({ nameAr })}
        />
      )}
      <ChoiceSelect
        label={t('reservations.branch')}
        placeholder={t('reservations.selectBranch')}
        choices={branches.data ?? []}
        query={branches}
        value={fields.branchId}
        storedName={stored?.branch}
        onChange={(branchId) => change({ branchId })}
      />
      <RecordsSelect
        required
        label={t('reservations.sports')}
        placeholder={t('reservations.selectSports')}
        records={sports.data ?? []}
        query={sports}
        detailOf={({ branch }) => branch}
        chosen={fields.sportIds}
        stored={stored && namedBy(stored.sportIds, stored.sports)}
        onChange={(chosen) => change({ sportIds: chosen.map(({ id }) => id) })}
      />
      <ChoiceSelect
        label={t('reservations.maxPerSlot')}
        placeholder={t('reservations.selectLimit')}
        choices={LIMITS.map(limit)}
        value={fields.maxPerSlot}
        storedName={
          stored?.maxPerSlot === 0 ? t('reservations.noLimit') : limit(Number(fields.maxPerSlot)).name
        }
        onChange={(maxPerSlot) => change({ maxPerSlot })}
        hint={t('reservations.maxPerSlotHint')}
      />
      <FieldPair>
        <HourSelect
          label={t('reservations.availableFrom')}
          placeholder={t('reservations.openingTime')}
          value={fields.opens}
          onChange={(opens) => change({ opens })}
        />
        <HourSelect
          label={t('reservations.availableTo')}
          placeholder={t('reservations.closingTime')}
          value={fields.closes}
          onChange={(closes) => change({ closes })}
        />
      </FieldPair>
      {fields.opens !== '' && fields.opens === fields.closes && (
        <FormHint tone={fields.opens === '00:00' ? 'muted' : 'error'}>
          {t(fields.opens === '00:00' ? 'planner.twentyFourHours' : 'reservations.neverOpen')}
        </FormHint>
      )}
      {withDetails ? (
        <DetailFields fields={fields} change={change} />
      ) : (
        <OverrideFields fields={fields} change={change} />
      )}
    </FormModal>
  );
}
