export type BiometricMethod = 'face' | 'fingerprint' | 'iris';

/** `code` is the system's own word for why a check failed, such as "user_cancel". */
export type BiometricAnswer = { success: true } | { success: false; code: string };
