import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** A phone's own way back closes the uppermost layer by itself. */
export function useBackCloses(_open: boolean, _close: () => void): void {}

/** For a screen that has steps of its own: while there is one to go back to, the system's way back leads there. */
export function useBackSteps(hasStep: boolean, goBack: () => void): void {
  const step = useEffectEvent(goBack);
  useEffect(() => {
    if (!hasStep) return;
    const watch = BackHandler.addEventListener('hardwareBackPress', () => {
      step();
      return true;
    });
    return () => watch.remove();
  }, [hasStep]);
}
