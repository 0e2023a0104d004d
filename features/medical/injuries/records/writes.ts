import type { PickedFile } from '@/core/server/files';

/** What the form writes. What is absent stays as it is stored. */
export interface InjuryInput {
  playerId?: string;
  injuryTypeId?: string;
  injuryAreaId?: string;
  severityId?: string;
  treatmentTypeId?: string;
  injuryDate: string;
  description: string;
  medicalRecordNote: string;
  specialTreatment: string;
  isRecovered: boolean;
  recoveryDate?: string;
  injuryStatusId?: string;
  expectedRecoveryDate?: string;
  files: readonly PickedFile[];
}

export interface RecoveryUpdate {
  isRecovered: boolean;
  recoveryDate?: string;
  injuryStatusId?: string;
  expectedRecoveryDate?: string;
  note?: string;
}
