import { asRecord, pickNamed, pickNumber, pickString } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';
import { capitalized } from '@/core/words/capitals';
import { medalOfRank, perMedal } from '@/core/words/medals';
import type { MedalKey } from '@/core/words/medals';
import { listIn } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';

export function toAchievements(answer: unknown) {
  const rankings = asRecord(answer)?.rankings;
  const finishes = listIn(answer, 'results').map(toFinish);
  return {
    total: pickNumber(asRecord(answer), ['count']) || finishes.length,
    ...perMedal((medal) => pickNumber(asRecord(rankings), [capitalized(medal), medal])),
    finishes,
  };
}

/** How a player came through a championship. */
export type Finish = ReturnType<typeof toFinish>;

function toFinish(row: unknown, position: number) {
  const record = asRecord(row) ?? {};
  const place = pickString(row, ['place']);
  return {
    ...rowId(row, ['id'], position),
    name: pickString(row, ['championship_name', 'type']),
    place,
    medal: medalOf(place),
    date: pickString(row, ['date']),
    sport: nameIn(record, 'sport'),
    level: nameIn(record, 'championship_category') || nameIn(record, 'category'),
    where: pickString(row, ['location', 'country']),
  };
}

const nameIn = (record: JsonRecord, key: string) => pickNamed(record[key], ['name', 'title']);

/** "1st" is gold; "10th" is nothing. */
function medalOf(place: string): MedalKey | undefined {
  const [number] = /\d+/.exec(place) ?? [];
  return medalOfRank(Number(number));
}
