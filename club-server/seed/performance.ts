import { isNew, type Club } from '../club';
import { seedPeople } from './people';
import { between } from './random';

/** How well a player does, in per cent; null while nobody can tell. */
export const performanceOf = (club: Club, player: number) =>
  isNew(club, seedPeople, player) ? null : between(40, 98, player, 131);
