import { useEffect, useRef } from 'react';

const DOUBLE_TAP_MS = 500;

/** The second tap of a nervous thumb can come before the running save has switched the button off. */
export function useSubmitOnce(submit: () => void, canSubmit: boolean): () => void {
  const lastPress = useRef(0);
  // Once the save has switched the button off and failed, a press is meant as a new one, however soon it comes.
  useEffect(() => {
    if (canSubmit) lastPress.current = 0;
  }, [canSubmit]);

  return () => {
    const now = Date.now();
    if (now - lastPress.current < DOUBLE_TAP_MS) return;
    lastPress.current = now;
    submit();
  };
}
