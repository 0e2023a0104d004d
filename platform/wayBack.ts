import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler, Platform } from 'react-native';

/** A phone's own way back closes the uppermost layer by itself. */
export function useBackCloses(_open: boolean, _close: () => void): void {}

/** How many parts of the screen in view hold it. */
let holds = 0;

/** While `held` and in view, a screen isn't left by the phone's own way back, which does something else `instead`. */
export function useHeldBack(held: boolean, instead: () => void): void {
  const answer = useEffectEvent(instead);
  const active = useIsFocused() && held;
  const navigation = useNavigation();
  useEffect(() => {
    if (!active) return;
    const watch = BackHandler.addEventListener('hardwareBackPress', () => {
      answer();
      return true;
    });
    // An iPhone's swipe from the edge asks nobody before it takes the screen away, so it rests.
    const count = (change: number) => {
      holds += change;
      if (Platform.OS === 'ios') navigation.setOptions({ gestureEnabled: holds === 0 });
    };
    count(1);
    return () => {
      count(-1);
      watch.remove();
    };
  }, [active, navigation]);
}

/** For a screen that has steps of its own: while there is one to go back to, the system's way back leads there. */
export { useHeldBack as useBackSteps };

export const backOutOfApp = (): void => BackHandler.exitApp();
