import type { RecoveryUpdate } from './records';

/** How an injury has ended, or how it stands. What the other choice holds is kept until the form closes. */
export type RecoveryStep = Required<Omit<RecoveryUpdate, 'note'>>;

export const NO_STEP: RecoveryStep = {
  isRecovered: false,
  recoveryDate: '',
  injuryStatusId: '',
  expectedRecoveryDate: '',
};

/** A status that nobody has changed may be known by its name alone. */
export const isStepComplete = (step: RecoveryStep, storedStatus = ''): boolean =>
  step.isRecovered
    ? step.recoveryDate !== ''
    : (step.injuryStatusId || storedStatus) !== '' && step.expectedRecoveryDate !== '';
