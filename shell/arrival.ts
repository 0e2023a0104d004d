import { createContext, use } from 'react';

/** Something else each time that a link leads to the screen, also when its address says the same again. */
export const Arrival = createContext<unknown>(undefined);

export const useArrival = () => use(Arrival);
