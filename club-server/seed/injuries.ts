import type { Person } from './people';

/** What a player's status says who can't train. */
const injured = 2;

export const isInjured = ({ statuses }: Person) => statuses.includes(injured);
