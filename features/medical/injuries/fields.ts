/*
 * Turns a stored injury into form values and form values into what is sent. NEW_INJURY or fieldsOf
 * gives the start, isComplete tells whether enough is filled in, and toInput drops the stored
 * record and trims the texts. For an edit, injuryChanges passes both start and current values
 * through toInput before comparing, so spaces added at the end of a text are no change.
 */
import type { PickedFile } from '@/core/server/files';
import type { NamedOption } from '@/data/shared/options';
import { changesIn, isGiven, isKept } from '@/shell/uiKit';
import type { Edited } from '@/shell/uiKit';

import type { InjuryDetail } from './records/detail';
import type { InjuryInput } from './records/writes';
import { isStepComplete, NO_STEP } from './recovery';
import type { RecoveryStep } from './recovery';

/** What the form holds. A choice that nobody has changed is empty where its stored id isn't known. */
export interface InjuryFields extends RecoveryStep {
  /**
   * Present only while editing. It gives isComplete the stored status name and is taken out by
   * toInput.
   */
  stored?: InjuryDetail;
  player: NamedOption | null;
  injuryTypeId: string;
  injuryAreaId: string;
  severityId: string;
  treatmentTypeId: string;
  injuryDate: string;
  description: string;
  medicalRecordNote: string;
  specialTreatment: string;
  /**
   * Newly picked files only. Those on record stay in stored.files, so an edit starts with none and
   * doesn't upload them again.
   */
  files: readonly PickedFile[];
}

export const NEW_INJURY: InjuryFields = {
  ...NO_STEP,
  player: null,
  injuryTypeId: '',
  injuryAreaId: '',
  severityId: '',
  treatmentTypeId: '',
  injuryDate: '',
  description: '',
  medicalRecordNote: '',
  specialTreatment: '',
  files: [],
};

export const fieldsOf = (stored: InjuryDetail, player: NamedOption): InjuryFields => ({
  stored,
  player,
  injuryTypeId: stored.injuryType.id,
  injuryAreaId: stored.injuryArea.id,
  severityId: stored.severity.id,
  treatmentTypeId: stored.treatmentType.id,
  injuryDate: stored.injuryDate,
  description: stored.description,
  medicalRecordNote: stored.medicalRecord,
  specialTreatment: stored.specialTreatment,
  isRecovered: stored.isRecovered,
  recoveryDate: stored.recoveryDate,
  injuryStatusId: stored.status.id,
  expectedRecoveryDate: stored.expectedRecoveryDate,
  files: [],
});

/** They tell together how an injury stands. */
const STEP = ['isRecovered', 'recoveryDate', 'injuryStatusId', 'expectedRecoveryDate'] as const;

/**
 * A recovery step that isn't complete is accepted if neither it nor the injury date was touched,
 * so a record stored with gaps can still be edited elsewhere. The date belongs to this check
 * because healing can't come before the injury.
 */
export const isComplete = (form: Edited<InjuryFields>): boolean =>
  (isStepComplete(form.values, form.values.stored?.status.name, form.values.injuryDate) ||
    isKept(form, 'injuryDate', ...STEP)) &&
  isGiven(
    form,
    'player',
    'injuryTypeId',
    'injuryAreaId',
    'severityId',
    'treatmentTypeId',
    'injuryDate',
    'description',
    'medicalRecordNote',
    'specialTreatment',
  );

/**
 * Without a chosen player, playerId is undefined and the field isn't sent at all.
 */
export const toInput = ({ stored: _stored, player, ...fields }: InjuryFields): InjuryInput => ({
  ...fields,
  playerId: player?.id,
  description: fields.description.trim(),
  medicalRecordNote: fields.medicalRecordNote.trim(),
  specialTreatment: fields.specialTreatment.trim(),
});

/** What is sent of one that is edited. */
export const injuryChanges = ({ start, values }: Edited<InjuryFields>): Partial<InjuryInput> =>
  changesIn(toInput(start), toInput(values), [STEP]);
