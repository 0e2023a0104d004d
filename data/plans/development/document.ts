/*
 * Reads the content of a development plan, which comes either in parts or as a page of HTML.
 * toPlanContent looks for both in one row, and devPlanDocOf builds the document by way of small
 * readers for weeks, exercises and notes. The weeks decide whether there is a document at all, so
 * they are read first.
 */
import { asRecord, pickString } from '@/core/server/readers';
import { listIn, textsIn } from '@/data/shared/readers';
import { firstGiven } from '@/data/shared/rows';

/** A plan that comes in parts. */
export interface DevPlanDoc {
  sport: string;
  title: string;
  objective: string;
  weeks: DevPlanWeek[];
  keyAreas: DevPlanNote[];
  nutritionTips: DevPlanNote[];
  mentalPrep: DevPlanNote[];
}

export interface DevPlanWeek {
  theme: string;
  objectives: string[];
  exercises: DevPlanExercise[];
  coachingTips: string[];
  videos: DevPlanVideo[];
}

export interface DevPlanExercise {
  name: string;
  target: string;
  intensity: string;
  description: string;
}

export interface DevPlanVideo {
  title: string;
  description: string;
  url: string;
}

export interface DevPlanNote {
  title: string;
  detail: string;
}

/** Older plans are a page of HTML; a plan without weeks is no document. */
export interface DevPlanContent {
  doc: DevPlanDoc | null;
  html: string;
}

/**
 * `plan` can hold either kind and is therefore read both ways. A record with weeks there becomes
 * the document; a text there has no weeks, so `doc` is null and the text goes to `html`.
 */
export const toPlanContent = (row: unknown): DevPlanContent => ({
  doc: devPlanDocOf(firstGiven(row, ['plan', 'plan_json', 'document'])),
  html: pickString(row, ['plan', 'plan_html', 'content']),
});

export function devPlanDocOf(value: unknown): DevPlanDoc | null {
  const record = asRecord(value);
  const weeks = listIn(record, 'weeks').map(toWeek);
  // Counts the weeks and not what is in them: [{}] still makes a document, with one week whose
  // theme is empty.
  if (weeks.length === 0) return null;
  return {
    sport: pickString(record, ['sport']),
    title: pickString(record, ['title']),
    objective: pickString(record, ['objective']),
    weeks,
    keyAreas: notesIn(record, 'key_areas'),
    nutritionTips: notesIn(record, 'nutrition_tips'),
    mentalPrep: notesIn(record, 'mental_preparation'),
  };
}

/**
 * A video without an address is left out even if it has a title, since there would be nothing to
 * open.
 */
const toWeek = (row: unknown): DevPlanWeek => ({
  theme: pickString(row, ['theme']),
  objectives: textsIn(row, 'objectives'),
  exercises: listIn(row, 'exercises').map(toExercise),
  coachingTips: textsIn(row, 'coaching_tips'),
  videos: listIn(row, 'recommended_videos')
    .map((video) => ({
      title: pickString(video, ['title']),
      description: pickString(video, ['description']),
      url: pickString(video, ['url']),
    }))
    .filter(({ url }) => url !== ''),
});

function toExercise(row: unknown): DevPlanExercise {
  // Only the first letter is raised, so 'very high' becomes 'Very high'. An empty intensity stays
  // empty, because slice doesn't fail on it.
  const intensity = pickString(row, ['intensity']);
  return {
    name: pickString(row, ['name']),
    target: pickString(row, ['target']),
    intensity: intensity.slice(0, 1).toUpperCase() + intensity.slice(1),
    description: pickString(row, ['description']),
  };
}

/**
 * The filter comes after toNote, which trims texts, so a note of nothing but blanks disappears as
 * well.
 */
const notesIn = (row: unknown, key: string) =>
  listIn(row, key)
    .map(toNote)
    .filter(({ title, detail }) => title !== '' || detail !== '');

/** "Speed: short sprints" has a title, unless the colon comes late in a sentence. */
function toNote(value: unknown): DevPlanNote {
  if (typeof value !== 'string') {
    return { title: pickString(value, ['title']), detail: pickString(value, ['description']) };
  }
  // Only the first colon counts, and it has to stand at index 1 to 40. In 'Speed: short sprints'
  // it is at 5, which gives 'Speed' and 'short sprints'; 'Rest: until 8:00' keeps its second colon
  // in the detail. At 0, beyond 40 or without a colon (-1), the whole text is the detail.
  const colon = value.indexOf(':');
  const titled = colon >= 1 && colon <= 40;
  return {
    title: titled ? value.slice(0, colon).trim() : '',
    detail: value.slice(titled ? colon + 1 : 0).trim(),
  };
}
