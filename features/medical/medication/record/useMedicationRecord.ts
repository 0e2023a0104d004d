import { useCanAccessFeature } from '@/core/access/hooks';
import type { IsoDate } from '@/core/dates/dateValues';
import { useShownMonth } from '@/core/dates/useShown';
import { useToday } from '@/core/dates/useToday';
import { getMedicationPlayerDetail, getMyMedicationDetail } from '@/data/medication/calls';
import type { MedicationDay } from '@/data/medication/doses';
import { useMedicationPlayerDetail, useMyMedicationDetail } from '@/data/medication/hooks';
import { recordIn } from '@/data/shared/rows';

/** Whose record it is: a player's, or that of whoever is signed in. */
type Subject = { playerId: string } | 'me';

export type MedicationRecord = ReturnType<typeof useMedicationRecord>;

/** One medication record: what it says, the month and the day in view, and what the user may do with it. */
export function useMedicationRecord(subject: Subject) {
  const isMine = subject === 'me';
  const [{ month, year, day }, showMonth] = useShownMonth();
  const today = useToday();
  const theirs = useMedicationPlayerDetail(isMine ? '' : subject.playerId, month, year);
  const mine = useMyMedicationDetail(month, year, isMine);
  const detail = isMine ? mine : theirs;
  const data = detail.data;

  const mayAdd = useCanAccessFeature('medical.medication.add');
  const mayEdit = useCanAccessFeature('medical.medication.edit');
  const mayDelete = useCanAccessFeature('medical.medication.delete');
  const mayMark = useCanAccessFeature('medical.medication.markDose');
  const readAgain = () =>
    isMine ? getMyMedicationDetail(month, year) : getMedicationPlayerDetail(subject.playerId, month, year);
  return {
    detail,
    data,
    month,
    year,
    showMonth,
    day: dayInView(data?.calendar.days ?? [], day, today),
    /** The day that was tapped. */
    opened: day,
    openDay: (opened: IsoDate) => showMonth({ month, year, day: opened }),
    readAgain,
    /** A prescription as it is stored now, for a form. */
    readMedication: async (id: string) => recordIn((await readAgain()).medications, id),
    mayAdd,
    mayEdit,
    mayDelete,
    // The club decides for each record, besides the user's own right.
    mayMark: mayMark && data?.canMarkDoseTaken === true,
  };
}

/** The day that was tapped; else today, or the first on which anything is taken. */
function dayInView(
  days: readonly MedicationDay[],
  openDate: IsoDate | null,
  today: IsoDate,
): MedicationDay | undefined {
  if (openDate) return days.find(({ date }) => date === openDate);
  return days.find(({ date }) => date === today) ?? days.find(({ schedule }) => schedule.length > 0);
}
