import { listed } from '@/i18n/inOneLine';
import type { Translate } from '@/i18n/translator';

import type { CompetitionPlayer } from '../records/people';

export const playerMeta = ({ age, teams }: CompetitionPlayer, t: Translate): string =>
  t('competitions.roster.playerMeta', { age, teams: listed(teams) || '—' });
