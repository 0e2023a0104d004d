import type { PickedFile } from '@/core/files';
import { themedValue } from '@/theme';

export const ROSTER_PAGE_SIZE = 10;

/** Behind the initials of those without a picture, in turn. */
export const AVATAR_PALETTE = themedValue((palette) => [
  palette.navy,
  palette.blueDeep,
  palette.green,
  palette.red,
  palette.purple,
  palette.orange,
]);

export const TEAM_SESSION_TYPES = ['Training', 'Match', 'Recovery', 'Friendly'] as const;

/** What explains a low rating. */
export interface ScoreNoteDraft {
  note: string;
  image: PickedFile | null;
  voice: PickedFile | null;
}

export const EMPTY_SCORE_NOTE: ScoreNoteDraft = { note: '', image: null, voice: null };
