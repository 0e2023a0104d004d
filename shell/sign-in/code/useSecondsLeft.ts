import { useEffect, useState } from 'react';

/**
 * Counts whole seconds down to 0 and starts anew with each new `wait`. It goes by the clock: timers rest while
 * somebody looks for the code in another app.
 */
export function useSecondsLeft(wait: { seconds: number }): number {
  const [passed, setPassed] = useState({ wait, seconds: 0 });
  const total = Math.max(0, Math.round(wait.seconds));
  const left = Math.max(0, total - (passed.wait === wait ? passed.seconds : 0));
  const running = left > 0;

  useEffect(() => {
    if (!running) return;
    const began = Date.now();
    const timer = setInterval(() => {
      setPassed({ wait, seconds: Math.round((Date.now() - began) / 1000) });
    }, 1000);
    return () => clearInterval(timer);
  }, [wait, running]);

  return left;
}

/** 65 is "1:05". */
export function formatCountdown(seconds: number): string {
  const whole = Math.max(0, Math.round(seconds));
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}
