/*
 * Maps the server's reading of a meal photo to fixed fields and gathers what is left as labelled
 * extras. Both the scan call and the plan's own meals go through toScannedMeal, and caloriesIn
 * also serves the totals of days and meals.
 */
import { asRecord, pickString } from '@/core/server/readers';
import { textOf } from '@/data/shared/rows';

/** What the server reads from the photo of a meal. */
export interface ScannedMeal {
  name: string;
  calories: string;
  caloriesUnit: string;
  imageUrl: string;
  /** Whatever else it has found, in its own words. */
  extras: { label: string; value: string }[];
}

/** Calories come as numbers and as texts. */
export function caloriesIn(row: unknown, keys: readonly string[]): string {
  const record = asRecord(row);
  // The first key whose value gives a text that isn't empty wins, so an empty entry doesn't hide a
  // later one.
  return keys.map((key) => textOf(record?.[key])).find(Boolean) ?? '';
}

const NAMES = ['name', 'meal_name', 'title', 'meal'];
const CALORIES = ['calories', 'calories_intake', 'total_calories'];
const IMAGES = ['image', 'image_url', 'photo'];
/**
 * Keys missing from this list turn up among the extras, so a newly read key has to be added here
 * or it is shown twice.
 */
const OWN = [...NAMES, ...CALORIES, ...IMAGES, 'calories_unit', ...['id', 'meal_index', 'date', 'player_id']];

export function toScannedMeal(value: unknown): ScannedMeal | null {
  const record = asRecord(value);
  // Null means that there is no reading: a plan's meal keeps it, while scanMealPhoto puts an empty
  // meal in its place.
  if (!record || Object.keys(record).length === 0) return null;
  return {
    name: pickString(record, NAMES),
    calories: caloriesIn(record, CALORIES),
    caloriesUnit: pickString(record, ['calories_unit'], 'kcal'),
    imageUrl: pickString(record, IMAGES),
    extras: Object.entries(record)
      .filter(([key]) => !OWN.includes(key))
      .map(([key, entry]) => ({ label: key.replaceAll('_', ' ').trim().toUpperCase(), value: lineOf(entry) }))
      .filter(({ value: text }) => text !== ''),
  };
}

/**
 * A list becomes one line without its empty entries: ['rice', ''] gives "rice".
 */
const lineOf = (value: unknown): string =>
  Array.isArray(value) ? value.map(textOf).filter(Boolean).join(', ') : textOf(value).trim();
