import { isIsoWithin } from '@/core/dates/dateValues';
import type { IsoDate } from '@/core/dates/dateValues';
import { isValidTime } from '@/core/dates/timeValues';
import type { TimeOfDay } from '@/core/dates/timeValues';
import type { MedicationInput } from '@/data/medication/calls';
import type { Medication } from '@/data/medication/records';
import type { NamedOption } from '@/data/shared/options';
import { changesIn, isGiven, isKept } from '@/shell/uiKit';
import type { Edited, MergedAsOne } from '@/shell/uiKit';

export const UNITS = ['pill', 'capsule', 'tablet', 'ml', 'mg', 'drop', 'sachet', 'injection'] as const;
export const FREQUENCIES = ['daily', 'weekly', 'monthly', 'as_needed'] as const;

export interface MedicationFields {
  stored?: Medication;
  players: readonly NamedOption[];
  name: string;
  strength: string;
  /** Empty until one is chosen: a stored type is known only by its name. */
  typeId: string;
  quantity: string;
  unit: string;
  frequency: string;
  times: readonly TimeOfDay[];
  /** Chosen, but not among the dose times yet. */
  nextTime: TimeOfDay;
  prescribedDate: IsoDate;
  expiryDate: IsoDate;
  instructions: string;
  sideEffects: string;
}

/** Where two change a prescription, one of them counts: no dose may be made of both. */
export const MERGED_AS_ONE: MergedAsOne<MedicationFields> = [
  ['name', 'strength', 'typeId', 'quantity', 'unit', 'frequency', 'times'],
  ['prescribedDate', 'expiryDate'],
];

export const newMedication = (today: IsoDate, player?: NamedOption): MedicationFields => ({
  players: player ? [player] : [],
  name: '',
  strength: '',
  typeId: '',
  quantity: '1',
  unit: 'pill',
  frequency: 'daily',
  times: [],
  nextTime: '',
  prescribedDate: today,
  expiryDate: '',
  instructions: '',
  sideEffects: '',
});

export const fieldsOf = (stored: Medication): MedicationFields => ({
  stored,
  players: [],
  name: stored.name,
  strength: stored.strength,
  typeId: '',
  // One that can't be read is entered again, never guessed.
  quantity: stored.dosageQuantity ? String(stored.dosageQuantity) : '',
  unit: stored.dosageUnit,
  frequency: stored.frequency,
  times: stored.dosageTimes,
  nextTime: '',
  prescribedDate: stored.prescribedDate,
  expiryDate: stored.expiryDate ?? '',
  instructions: stored.instructions,
  sideEffects: stored.sideEffects,
});

/** Typed, but no dose. */
export const isNoDose = (quantity: string): boolean => quantity.trim() !== '' && !(Number(quantity) > 0);

export const isNewTime = ({ nextTime, times }: Pick<MedicationFields, 'nextTime' | 'times'>): boolean =>
  isValidTime(nextTime) && !times.includes(nextTime);

export function isComplete(form: Edited<MedicationFields>): boolean {
  const { quantity, prescribedDate, expiryDate } = form.values;
  return (
    isGiven(form, 'name', 'players', ['unit', 'quantity'], ['frequency', 'times'], ['times', 'frequency']) &&
    isGiven(form, ['prescribedDate', 'expiryDate']) &&
    (Number(quantity) > 0 || isKept(form, 'quantity', 'unit')) &&
    // It would be a dose that nobody gives.
    !isNewTime(form.values) &&
    (expiryDate === '' ||
      isIsoWithin(expiryDate, prescribedDate) ||
      isKept(form, 'prescribedDate', 'expiryDate'))
  );
}

export const toInput = (fields: MedicationFields): MedicationInput => ({
  name: fields.name,
  strength: fields.strength,
  dosageQuantity: fields.quantity,
  dosageUnit: fields.unit,
  dosageTimes: fields.times,
  frequency: fields.frequency,
  keepsInterval: fields.frequency === fields.stored?.frequency,
  prescribedDate: fields.prescribedDate,
  expiryDate: fields.expiryDate || null,
  instructions: fields.instructions,
  sideEffects: fields.sideEffects,
  typeId: fields.typeId || (fields.stored ? undefined : null),
});

/** What is sent of one that is edited. A dose goes as a whole: none may be made of what two people have entered. */
export const medicationChanges = ({ start, values }: Edited<MedicationFields>): Partial<MedicationInput> =>
  changesIn(toInput(start), toInput(values), [
    [
      'name',
      'strength',
      'typeId',
      'dosageQuantity',
      'dosageUnit',
      'dosageTimes',
      'frequency',
      'keepsInterval',
    ],
    ['prescribedDate', 'expiryDate'],
  ]);
