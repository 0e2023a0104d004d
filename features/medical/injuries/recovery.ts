import type { RecoveryUpdate } from './records/writes';

/** How an injury has ended, or how it stands. What the other choice holds is kept until the form closes. */
export type RecoveryStep = Required<Omit<RecoveryUpdate, 'note'>>;

export const NO_STEP: RecoveryStep = {
  isRecovered: false,
  recoveryDate: '',
  injuryStatusId: '',
  expectedRecoveryDate: '',
};

/**
 * A status that nobody has changed may be known by its name alone. No injury heals before the day on which it
 * happened, which is empty where it isn't known.
 */
export function isStepComplete(step: RecoveryStep, storedStatus = '', injuryDate = ''): boolean {
  const end = step.isRecovered ? step.recoveryDate : step.expectedRecoveryDate;
  const hasStatus = step.isRecovered || (step.injuryStatusId || storedStatus) !== '';
  return hasStatus && end !== '' && end >= injuryDate;
}
