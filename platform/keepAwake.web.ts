/** Keeps the phone from falling asleep by itself until the result is called. */
export function keepAwake(_reason: 'recording' | 'sending'): () => void {
  let lock: Promise<WakeLockSentinel | undefined> | undefined;
  // It ends whenever the page goes out of view.
  const ask = () => {
    if (document.visibilityState === 'visible')
      lock = navigator.wakeLock?.request('screen').catch(() => undefined);
  };
  ask();
  document.addEventListener('visibilitychange', ask);
  return () => {
    document.removeEventListener('visibilitychange', ask);
    void lock?.then((held) => held?.release());
  };
}
