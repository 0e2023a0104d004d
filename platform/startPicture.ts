import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

// The phone's own start picture stays until there is something to see.
void preventAutoHideAsync();

export const hideStartPicture = (): void => void hideAsync();

/** Whether the first screen is seen already, without being there. */
export const startPictureShows = (): boolean => false;
