import * as Haptics from 'expo-haptics';

// A phone without a motor, or with vibration turned off, loses nothing that matters.
const ignore = () => {};

/** For a choice that took effect under the finger. */
export function hapticTap(): void {
  Haptics.selectionAsync().catch(ignore);
}

export function hapticSuccess(): void {
  Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success).catch(ignore);
}

export function hapticError(): void {
  Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error).catch(ignore);
}
