import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

// The phone's own start picture stays until there is something to see. `shell/root/startApp` imports this module for it:
// one that is only used to hide the picture would run too late.
void preventAutoHideAsync();

export function addressIsRead(): void {}

export const hideStartPicture = (): void => void hideAsync();

/** Whether the first screen is seen already, without being there. */
export const startPictureShows = (): boolean => false;

/** Whether it will be left for another screen at once. */
export const startPictureIsTapped = (): boolean => false;

/** The script of that screen, if it has yet to come. */
export const tappedScript = (): Promise<void> | null => null;
