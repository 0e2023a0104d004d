import { colors } from '@/theme';
import type { IconName } from '@/ui/base/Icon';

/** The colour role that status pills, rows and sheets share. */
export type Tone = 'positive' | 'negative' | 'warning' | 'info' | 'neutral';

export interface ToneColors {
  color: string;
  background: string;
}

export interface StatusChip {
  label: string;
  /** Read from the label when absent. */
  tone?: Tone;
  dotColor?: string;
  hideDot?: boolean;
}

export function toneColors(tone?: string): ToneColors {
  switch (tone) {
    case 'positive':
      return { color: colors.greenDeep, background: colors.tintGreen };
    case 'negative':
      return { color: colors.red, background: colors.tintRed };
    case 'warning':
      return { color: colors.accentInk, background: colors.tintGold };
    case 'info':
      return { color: colors.blueDeep, background: colors.tintBlue };
    default:
      return { color: colors.brandInk, background: colors.tintNavy };
  }
}

// The first match decides. The words that turn a good one around come before it: "unpaid" holds "paid".
const STATUS_WORDS: [RegExp, Tone][] = [
  [/inactive|unpaid/, 'negative'],
  [/incomplete/, 'warning'],
  [/approv|active|complet|recover|paid|present|won|success|resolved|attended/, 'positive'],
  [/reject|expired|cancel|absent|lost|fail|overdue|injur/, 'negative'],
  [/pending|await|review|progress|draft|hold|partial/, 'warning'],
  [/return|info|new|open|scheduled|upcoming/, 'info'],
];

export function statusTone(text: string): Tone {
  const status = text.toLowerCase();
  return STATUS_WORDS.find(([words]) => words.test(status))?.[1] ?? 'neutral';
}

export const chipTone = (chip: StatusChip): Tone => chip.tone ?? statusTone(chip.label);

interface Category {
  tone: Tone;
  icon: IconName;
}

// Each category has a colour of its own; red is the festive one here, not a warning. Clubs name them in the reader's
// language, and have no code for them.
const CATEGORIES: [RegExp, Category][] = [
  [/congratulat|تهنئ|تهان/, { tone: 'negative', icon: 'celebration' }],
  [/attend|حضور/, { tone: 'positive', icon: 'calendar_month' }],
  [/perform|أداء/, { tone: 'info', icon: 'track_changes' }],
  [/encourag|تشجيع/, { tone: 'warning', icon: 'auto_awesome' }],
];

function categoryOf(text: string): Category {
  const name = text.toLowerCase();
  return CATEGORIES.find(([words]) => words.test(name))?.[1] ?? { tone: 'neutral', icon: 'category' };
}

export const certificateCategoryTone = (text: string): Tone => categoryOf(text).tone;
export const certificateCategoryIcon = (text: string): IconName => categoryOf(text).icon;
