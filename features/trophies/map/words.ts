import type { Translate } from '@/i18n/translator';

import type { TrophyEntry } from './records';

export const winnerName = ({ player, holder }: TrophyEntry, t: Translate): string =>
  player.name || t(holder === 'team' ? 'trophyTrail.unknownTeam' : 'trophyTrail.unknownAthlete');
