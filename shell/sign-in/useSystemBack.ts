import { useFocusEffect } from 'expo-router';
import { BackHandler, Platform } from 'react-native';

/** Lets Android's own back action go one step back instead of out of the screen. */
export function useSystemBack(active: boolean, stepBack: () => void): void {
  useFocusEffect(() => {
    if (!active || Platform.OS !== 'android') return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      stepBack();
      return true;
    });
    return () => listener.remove();
  });
}
