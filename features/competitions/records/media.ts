import type { TimeOfDay } from '@/core/dates/timeValues';
import type { PickedFile } from '@/core/server/files';
import { asRecord, pickString, unwrap } from '@/core/server/readers';
import { listIn, pickClock } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { toRef } from './competition';

/** A day of training within a competition. */
export interface CompetitionSession extends RowId {
  date: string;
  startTime: TimeOfDay;
  endTime: TimeOfDay;
  sessionType: string;
  /** The court's name, or that of a place elsewhere. */
  place: string;
}

export interface CompetitionImage extends RowId {
  url: string;
}

/** A film that was uploaded, or a link to one elsewhere. */
export interface CompetitionVideo extends RowId {
  title: string;
  url: string;
}

export interface CompetitionMedia {
  images: CompetitionImage[];
  videos: CompetitionVideo[];
}

export type CompetitionMediaUpload =
  | { kind: 'images'; files: PickedFile[] }
  | { kind: 'videoLink'; url: string; title: string }
  | { kind: 'videoFile'; file: PickedFile };

export const toSessions = (answer: unknown): CompetitionSession[] =>
  listIn(unwrap(answer), 'results').map((row, position) => ({
    ...rowId(row, ['id'], position),
    date: pickString(row, ['date']),
    startTime: pickClock(row, ['start_time']),
    endTime: pickClock(row, ['end_time']),
    sessionType: pickString(row, ['session_type'], 'Training'),
    place: toRef(asRecord(row)?.court)?.name || pickString(row, ['location']),
  }));

export function toMedia(answer: unknown): CompetitionMedia {
  const opened = unwrap(answer);
  return {
    images: listIn(opened, 'images').map((row, position) => ({
      ...rowId(row, ['id'], position),
      url: pickString(row, ['file', 'image', 'url']),
    })),
    videos: listIn(opened, 'videos').map((row, position) => ({
      ...rowId(row, ['id'], position),
      title: pickString(row, ['title']),
      url: pickString(row, ['video_url', 'video']),
    })),
  };
}
