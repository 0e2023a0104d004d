import type { IsoDate } from '@/core/dates/dateValues';
import type { TimeOfDay } from '@/core/dates/timeValues';

/** A code as it is written, or nothing for one that the app doesn't know: what isn't sent stays as it is stored. */
export const knownCode = <Code extends string>(codes: readonly Code[], text: string): Code | undefined =>
  codes.find((code) => code === text);

/** An id as the server takes it; nothing where none was chosen, so that its field isn't sent. */
export function toPk(id: string | number | null | undefined): number | undefined {
  const read = Number(id);
  return Number.isFinite(read) && read > 0 ? read : undefined;
}

export const toPkList = (ids: readonly (string | number)[]): number[] => ids.flatMap((id) => toPk(id) ?? []);

/** A picked day and time, sent as they were picked: the club lives in one time zone. */
export const toIsoDateTime = (date: IsoDate, time: TimeOfDay): string | undefined =>
  date ? `${date}T${time || '00:00'}:00Z` : undefined;
