import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** Keeps the phone from falling asleep by itself until the result is called. Each reason ends alone. */
export function keepAwake(reason: 'recording' | 'sending'): () => void {
  // Both fail only while Android has no window of the app, and thus nothing to keep awake.
  const letSleep = () => void deactivateKeepAwake(reason).catch(() => {});
  // A reason that ended during such a time still stands, and would hide the new one.
  letSleep();
  void activateKeepAwakeAsync(reason).catch(() => {});
  return letSleep;
}
