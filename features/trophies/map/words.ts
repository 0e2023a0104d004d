import { localDigits } from '@/i18n/localDigits';
import type { Translate } from '@/i18n/translator';
import { longDate } from '@/i18n/writtenDate';

import type { TrophyEntry } from './records';

export const winnerName = ({ player, holder }: TrophyEntry, t: Translate): string =>
  player.name || t(holder === 'team' ? 'trophyTrail.unknownTeam' : 'trophyTrail.unknownAthlete');

export const dateOf = ({ date }: TrophyEntry): string => localDigits(longDate(date));
