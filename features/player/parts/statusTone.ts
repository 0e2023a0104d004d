import type { Tone } from '@/shell/uiKit';

const GOOD = 'present|attended|active|recovered|completed|approved|paid|done';

// The first match decides. The words that turn a good one around come before it.
const STATUS_WORDS: [RegExp, Tone][] = [
  [new RegExp(`inactive|not (${GOOD})`), 'negative'],
  [new RegExp(GOOD), 'positive'],
  [/absent|ongoing|critical|injured|rejected|overdue|expired|below/, 'negative'],
  [/pending|moderate|average|warning|partial/, 'warning'],
];

/** What a status says of a player. Other words than in the kit's reading count here: an injury that goes on is bad. */
export function statusTone(text: string): Tone {
  const status = text.toLowerCase();
  return STATUS_WORDS.find(([words]) => words.test(status))?.[1] ?? 'neutral';
}
