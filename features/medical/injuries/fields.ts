import type { PickedFile } from '@/core/server/files';
import type { NamedOption } from '@/data/shared/options';

import type { InjuryDetail } from './records/detail';
import type { InjuryInput } from './records/writes';
import { isStepComplete, NO_STEP } from './recovery';
import type { RecoveryStep } from './recovery';

/** What the form holds. A choice that nobody has changed is empty where its stored id isn't known. */
export interface InjuryFields extends RecoveryStep {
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

export const isComplete = (fields: InjuryFields): boolean =>
  isStepComplete(fields, fields.stored?.status.name, fields.injuryDate) &&
  [
    fields.player?.id,
    fields.injuryTypeId || fields.stored?.injuryType.name,
    fields.injuryAreaId || fields.stored?.injuryArea.name,
    fields.severityId || fields.stored?.severity.name,
    fields.treatmentTypeId || fields.stored?.treatmentType.name,
    fields.injuryDate,
    fields.description.trim(),
    fields.medicalRecordNote.trim(),
    fields.specialTreatment.trim(),
  ].every(Boolean);

export const toInput = ({ stored: _stored, player, ...fields }: InjuryFields): InjuryInput => ({
  ...fields,
  playerId: player?.id,
  description: fields.description.trim(),
  medicalRecordNote: fields.medicalRecordNote.trim(),
  specialTreatment: fields.specialTreatment.trim(),
});
