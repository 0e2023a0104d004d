import type { PickedFile } from '@/core/server/files';

export const ROSTER_PAGE_SIZE = 10;

export const TEAM_SESSION_TYPES = ['Training', 'Match', 'Recovery', 'Friendly'] as const;

/** What explains a low rating. */
export interface ScoreNoteDraft {
  note: string;
  image: PickedFile | null;
  voice: PickedFile | null;
}

export const EMPTY_SCORE_NOTE: ScoreNoteDraft = { note: '', image: null, voice: null };
