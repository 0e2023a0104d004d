import { medalOfRank } from '@/core/words/medals';
import type { Medal } from '@/core/words/medals';

/** Both who lost the semi-finals are third. */
export const medalForPlace = (place: number): Medal | undefined => medalOfRank(place === 4 ? 3 : place);
