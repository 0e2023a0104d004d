import { beginsDay, readTimestamp } from '@/core/dates/dateValues';
import { inOneLine } from '@/i18n/inOneLine';
import { ARABIC, isFromRight, LATIN } from '@/i18n/isolate';
import { writtenMoment } from '@/i18n/writtenMoment';
import type { IconName } from '@/shell/uiKit';
import { colors } from '@/theme';

const ENTITIES: [RegExp, string][] = [
  [/&nbsp;/gi, ' '],
  [/&amp;/gi, '&'],
  [/&lt;/gi, '<'],
  [/&gt;/gi, '>'],
  [/&quot;/gi, '"'],
  [/&#39;/gi, "'"],
];

const decoded = (text: string) =>
  ENTITIES.reduce((words, [entity, sign]) => words.replace(entity, sign), text);

const TAGS = `a abbr acronym address area article aside audio b base bdi bdo big blockquote body br button
  canvas caption center cite code col colgroup data datalist dd del details dfn dialog dir div dl dt em embed
  fieldset figcaption figure font footer form frame frameset g h1 h2 h3 h4 h5 h6 head header hgroup hr html i
  iframe img input ins kbd label legend li link main map mark marquee menu meta meter nav nobr noscript o:p
  object ol optgroup option output p param path picture pre progress q rp rt ruby s samp script search section
  select slot small source span strike strong style sub summary sup svg table tbody td template textarea tfoot
  th thead time title tr track tt u ul var video wbr`;

/** A tag or a comment, whatever stands in it. "<office@club.example>" is none. */
const TAG = new RegExp(
  `<!--[^]*?-->|<!doctype[^>]*>|</?(${TAGS.split(/\s+/).join('|')})(\\s[^>]*)?/?>`,
  'gi',
);

/** Stands for a tag: it parts words, but no word from its comma. */
const REMOVED = '\ue000';
const BEFORE_SIGN = /\ue000+(?=[,.;:!?،؛؟])/g;

const PARAGRAPH_END = /<\s*br\s*\/?\s*>|<\/\s*(p|div|li|h[1-6])\s*>/gi;

const isWritten = (text: string) => ARABIC.test(text) || LATIN.test(text);

const runOn = (text: string, line: string): string => {
  const last = text.slice(text.lastIndexOf('\n') + 1);
  const turns = isWritten(last) && isWritten(line) && isFromRight(last, false) !== isFromRight(line, false);
  return `${text}${turns ? '\n' : ' '}${line}`;
};

/** A marked-up text breaks its lines wherever there is room in its source. */
const paragraphsOf = (html: string) =>
  html.search(PARAGRAPH_END) < 0 ? html : html.replace(/\s+/g, ' ').replace(PARAGRAPH_END, '$&\n');

/** The words of a marked-up text, in one line. What is said again in the other language begins one of its own. */
export const plainText = (html: string): string =>
  decoded(paragraphsOf(html).replace(TAG, REMOVED).replace(BEFORE_SIGN, ''))
    .split('\n')
    .map((line) => line.replace(/[\s\ue000]+/g, ' ').trim())
    .filter(Boolean)
    .reduce(runOn, '')
    .trim();

/** The words of a marked-up text with its paragraphs. */
export const htmlToText = (html: string): string =>
  decoded(html.replace(PARAGRAPH_END, '\n').replace(TAG, ''))
    .replace(/\n{3,}/g, '\n\n')
    .trim();

const DAY = { day: '2-digit', month: 'short' } as const;
const CLOCK = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const;

export const shortDay = (date: string): string => writtenMoment(date, DAY);
/** Empty for what is no date. */
export const knownDay = (date: string): string => writtenMoment(date, { ...DAY, year: 'numeric' });
export const writtenDay = (date: string): string => knownDay(date) || date;

/** The day of an event, and its hour where it has one; what the app can't read stays as it is. */
export function eventMoment(date: string, year = true): string {
  const moment = readTimestamp(date.trim());
  if (!moment) return date;
  const day = year ? knownDay(date) : shortDay(date);
  return beginsDay(moment) ? day : inOneLine([day, writtenMoment(date, CLOCK)]);
}

interface CategoryLook {
  ground: string;
  ink: string;
  icon: IconName;
}

/** What a category looks like, by its slug. */
export function categoryLook(slug = ''): CategoryLook {
  switch (slug) {
    case 'events':
      return { ground: colors.tintGold, ink: colors.accentInk, icon: 'event' };
    case 'promotions':
      return { ground: colors.tintOrange, ink: colors.orange, icon: 'local_offer' };
    case 'facility-updates':
      return { ground: colors.tintBlue, ink: colors.blueDeep, icon: 'apartment' };
    case 'member-achievements':
      return { ground: colors.tintGreen, ink: colors.greenDeep, icon: 'emoji_events' };
    case 'announcements':
      return { ground: colors.tintPurple, ink: colors.purple, icon: 'campaign' };
    default:
      return { ground: colors.tintNavy, ink: colors.brandInk, icon: 'article' };
  }
}
