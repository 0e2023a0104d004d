import { thisMoment, timeSince } from '@/core/dates/moments';
import type { Moment } from '@/core/dates/moments';
import { biometricNameKey, getBiometricSupport, promptBiometric } from '@/core/lock/biometricSupport';
import type { BiometricResult, BiometricSupport } from '@/core/lock/biometricSupport';
import { currentSession, watchSession } from '@/core/session/liveSession';
import { watchers } from '@/core/watchers';
import { translator } from '@/i18n/translator';
import { readDocument, writeDocument } from '@/platform/documents';

export interface AppLockState {
  /** The user has turned the lock on. */
  enabled: boolean;
  /** The app is locked now. */
  locked: boolean;
  /** Null until the device has been asked. */
  support: BiometricSupport | null;
  unlock: () => Promise<BiometricResult>;
  /** False when it was refused. */
  setEnabled: (on: boolean) => Promise<boolean>;
  lock: () => void;
}

const DOCUMENT = 'app-lock';
/** Away for longer than this, and the app locks. */
const LONGEST_ABSENCE = 120_000;
/** The system's prompt sends the app away for a moment, and it may come back a little after the answer. */
const PROMPT_AFTERMATH = 600;

const { watch, tell } = watchers();
let state: AppLockState | undefined;
let leftAt: Moment | undefined;
let prompting = false;
let promptedAt: Moment | undefined;
let unavailable = false;

/** The lock of this moment. It begins once in a run: after a crash a locked app must come back locked. */
export function beginLock(enabled: boolean): AppLockState {
  return (state ??= {
    enabled,
    locked: enabled && currentSession().isAuthenticated,
    support: null,
    unlock,
    setEnabled,
    lock: () => change({ locked: true }),
  });
}

export const currentLock = () => beginLock(false);

export const watchLock = watch;

/** For what would show itself above the lock. */
export async function whenUnlocked(): Promise<void> {
  if (!currentLock().locked) return;
  await new Promise<void>((open) => {
    const unwatch = watch(() => {
      if (currentLock().locked) return;
      unwatch();
      open();
    });
  });
}

function change(next: Partial<AppLockState>): void {
  state = { ...currentLock(), ...next };
  tell();
}

watchSession(() => {
  if (!state || currentSession().isAuthenticated) return;
  if (state.locked) change({ locked: false });
  // Nothing on this phone could open the lock any more, so it must not meet the next user.
  if (unavailable) void setEnabled(false);
  unavailable = false;
});

async function checkSupport(): Promise<void> {
  change({ support: await getBiometricSupport() });
}

export function appStateChanged(appState: string): void {
  // Noted also while the prompt is up: somebody may leave for good right after it.
  if (appState === 'background') leftAt = thisMoment();
  if (appState !== 'active') return;
  void checkSupport();
  const wasAway = leftAt && timeSince(leftAt) > LONGEST_ABSENCE;
  leftAt = undefined;
  const prompted = prompting || (promptedAt && timeSince(promptedAt) <= PROMPT_AFTERMATH);
  if (wasAway && !prompted && currentLock().enabled && currentSession().isAuthenticated)
    change({ locked: true });
}

async function prompt(purpose: 'unlock' | 'enable'): Promise<BiometricResult> {
  const name = translator.t(biometricNameKey(currentLock().support?.kind ?? 'none'));
  prompting = true;
  const result = await promptBiometric(
    translator.t(`auth.biometric.prompt.${purpose}`, { name }),
    translator.t('common.cancel'),
  );
  prompting = false;
  promptedAt = thisMoment();
  return result;
}

/** Only a passed check opens the app. A phone whose biometrics are gone stays locked until the user signs out. */
async function unlock(): Promise<BiometricResult> {
  const result = await prompt('unlock');
  unavailable = result === 'unavailable';
  if (result === 'success') change({ locked: false });
  return result;
}

async function setEnabled(on: boolean): Promise<boolean> {
  if (on && (await prompt('enable')) !== 'success') return false;
  change(on ? { enabled: true } : { enabled: false, locked: false });
  await saveAppLockEnabled(on);
  return true;
}

export async function loadAppLockEnabled(): Promise<boolean> {
  const text = await readDocument(DOCUMENT).catch(() => null);
  return text?.trim() === '1';
}

/** A choice that can't be stored holds until the app is closed. */
async function saveAppLockEnabled(on: boolean): Promise<void> {
  await writeDocument(DOCUMENT, on ? '1' : '0').catch(() => {});
}
