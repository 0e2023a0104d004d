import { createContext, use } from 'react';

/** Whether the screen around is the one that the user sees; true where there is none. */
export const ScreenInView = createContext(true);

export const useScreenInView = (): boolean => use(ScreenInView);
