import { isValidIsoDate, toIsoDate } from '@/core/dates/dateValues';
import { isValidTime } from '@/core/dates/timeValues';
import { padded } from '@/core/digits';
import type { PickedFile } from '@/core/files';

import type { NewsPost } from '../records';

interface PostValues {
  title: string;
  content: string;
  summary: string;
  categoryId: string;
  isPinned: boolean;
  date: string;
  time: string;
  images: PickedFile[];
  file: PickedFile | null;
}

export const EMPTY_POST: PostValues = {
  title: '',
  content: '',
  summary: '',
  categoryId: '',
  isPinned: false,
  date: '',
  time: '',
  images: [],
  file: null,
};

/** An event's moment in the day and the hour that the clock here shows. */
export function valuesOf({ title, content, eventDate }: NewsPost): PostValues {
  const moment = new Date(eventDate ?? '');
  const known = !Number.isNaN(moment.getTime());
  return {
    ...EMPTY_POST,
    title,
    content,
    date: known ? toIsoDate(moment.getFullYear(), moment.getMonth(), moment.getDate()) : '',
    time: known ? `${padded(moment.getHours())}:${padded(moment.getMinutes())}` : '',
  };
}

/** Without an hour an event begins at midnight. */
export function eventMomentOf({ date, time }: Pick<PostValues, 'date' | 'time'>): string | null {
  if (!isValidIsoDate(date)) return null;
  return new Date(`${date}T${isValidTime(time) ? time : '00:00'}`).toISOString();
}

interface Needs {
  hasDate: boolean;
  needsCategory: boolean;
}

export const isReady = (values: PostValues, { hasDate, needsCategory }: Needs): boolean =>
  values.title.trim() !== '' &&
  values.content.trim() !== '' &&
  (!needsCategory || values.categoryId !== '') &&
  (!hasDate || (isValidIsoDate(values.date) && (!values.time || isValidTime(values.time))));
