import { beginsDay, isValidIsoDate, localDay, readTimestamp } from '@/core/dates/dateValues';
import { isValidTime } from '@/core/dates/timeValues';
import type { PickedFile } from '@/core/server/files';
import { padded } from '@/core/words/digits';
import type { NewsPost } from '@/data/news/records';
import { isGiven, isKept } from '@/shell/uiKit';
import type { Form } from '@/shell/uiKit';

interface PostValues {
  title: string;
  content: string;
  summary: string;
  categoryId: string;
  isPinned: boolean;
  /** As it is stored. */
  eventDate: string | null;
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
  eventDate: null,
  date: '',
  time: '',
  images: [],
  file: null,
};

export const valuesOf = ({ title, content, eventDate }: NewsPost): PostValues => ({
  ...EMPTY_POST,
  title,
  content,
  eventDate,
  ...dayAndHourOf(eventDate),
});

/** As the clock here has it. The beginning of its day stands for an event whose hour isn't known. */
function dayAndHourOf(eventDate: string | null): Pick<PostValues, 'date' | 'time'> {
  const moment = readTimestamp(eventDate ?? '');
  if (!moment) return { date: '', time: '' };
  const time = `${padded(moment.getHours())}:${padded(moment.getMinutes())}`;
  return { date: localDay(moment), time: beginsDay(moment) ? '' : time };
}

/** What nobody has changed stays as it is stored. */
export function eventMomentOf({ date, time, eventDate }: PostValues): string | null {
  const stored = dayAndHourOf(eventDate);
  if (stored.date === date && stored.time === time) return eventDate;
  if (!isValidIsoDate(date)) return null;
  return new Date(`${date}T${isValidTime(time) ? time : '00:00'}`).toISOString();
}

interface Needs {
  hasDate: boolean;
  needsCategory: boolean;
}

export function isReady(form: Form<PostValues>, { hasDate, needsCategory }: Needs): boolean {
  const { date, time, categoryId } = form.values;
  const isDated = isValidIsoDate(date) && (!time || isValidTime(time));
  return (
    isGiven(form, 'title', 'content') &&
    (!needsCategory || categoryId !== '') &&
    (!hasDate || isDated || isKept(form, 'date', 'time'))
  );
}
