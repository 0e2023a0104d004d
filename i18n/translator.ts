import { watchers } from '@/core/watchers';
import { deviceLanguage } from '@/platform/locales';
import { COME_APART, loadBeforeAreas } from '@/platform/scripts';
import { brandInterpolationVariables } from '@/theme/brands';

import { createLookup } from './translate';
import type { Lookup, Texts, TextVariables, Translate } from './translate';

export type { PluralKey, TextGroup, TextKey } from './keys';
export type { TextVariables, Translate } from './translate';

export type Language = 'en' | 'ar';
export const SUPPORTED_LANGUAGES: readonly Language[] = ['en', 'ar'];
export const RTL_LANGUAGES: readonly Language[] = ['ar'];
export const defaultLanguage: Language = 'en';

export const isRTLLanguage = (code: Language): boolean => RTL_LANGUAGES.includes(code);

export const isLanguage = (code: unknown): code is Language =>
  SUPPORTED_LANGUAGES.some((one) => one === code);

/**
 * The texts of both languages, of which only the one in use is loaded: at once what the first screens say,
 * then the texts of the areas.
 */
export const resources = {
  en: [() => import('./en/firstEnglish'), () => import('./en/areas')],
  ar: [() => import('./ar/firstArabic'), () => import('./ar/areas')],
} as const;

const lookups: Partial<Record<Language, Lookup>> = {};
const complete = new Set<Language>();
const { watch, tell } = watchers();
const device = deviceLanguage();
let wanted: Language | undefined;

const lookupIn = (code: Language, texts: Texts) => createLookup(code, texts, brandInterpolationVariables());

/** Takes all texts of a language. */
function addTexts(code: Language, texts: Texts): void {
  lookups[code] = lookupIn(code, texts);
  complete.add(code);
}

/** Loads all texts of a language. After it, a change to that language happens at once. */
async function load(code: Language): Promise<void> {
  if (complete.has(code)) return;
  const [first, areas] = await Promise.all(resources[code].map((part) => part()));
  addTexts(code, { ...first?.default, ...areas?.default });
}

async function loadFirst(code: Language): Promise<void> {
  if (!COME_APART) await load(code);
  else lookups[code] = lookupIn(code, (await resources[code][0]()).default);
}

/** English stands in for a text that another language lacks. It comes late, but only if it is needed at all. */
let missing: Promise<void> | undefined;
function fetchMissing(): void {
  missing ??= load(translator.language)
    .then(() => load('en'))
    .then(
      () => speak(translator.language),
      () => {},
    );
}

/** A new function for each state of the texts, so that what was drawn with the old one is drawn again. */
function translateIn(code: Language): Translate {
  const t = (key: string, variables?: TextVariables): string => {
    const text = lookups[code]?.(key, variables) ?? lookups.en?.(key, variables) ?? variables?.defaultValue;
    if (text === undefined && lookups[code]) fetchMissing();
    return text ?? key;
  };
  return Object.assign(t, {
    code: (group: string, code: string, variables?: TextVariables) =>
      t(`${group}.${code}`, {
        defaultValue: t(`${group}.${code.toLowerCase()}`, {
          defaultValue: code.replaceAll('_', ' '),
          ...variables,
        }),
      }),
  });
}

function speak(code: Language): void {
  translator.language = code;
  translator.t = translateIn(code);
  tell();
}

const start = isLanguage(device) ? device : defaultLanguage;

/** For code outside components, which read `t` at each call; components take theirs from `useTranslation`. */
export const translator = {
  language: start,
  t: translateIn(start),

  /** Loads the language's texts, then speaks it. Of two calls the later one wins. */
  async changeLanguage(code: Language): Promise<void> {
    wanted = code;
    if (!lookups[code]) await loadFirst(code);
    if (wanted === code) speak(code);
  },

  subscribe: watch,

  load,
  addTexts,
};
loadBeforeAreas(() => load(translator.language));

export default translator;
