import { figure } from '@/core/words/numbers';

import { ARABIC, isolate } from './isolate';
import type { PluralKey, TextGroup, TextKey } from './keys';
import { pluralCategory } from './plurals';

export type TextVariables = {
  count?: number;
  /** Shown when no language has the text. */
  defaultValue?: string;
  [name: string]: string | number | null | undefined;
};

export type Texts = Readonly<Record<string, Readonly<Record<string, string>>>>;

export type Translate = {
  (key: TextKey, variables?: TextVariables): string;
  (key: TextKey | PluralKey, variables: TextVariables & { count: number }): string;
  /**
   * The text of a code that the server sent, in whatever letters, `t.code('competitions.status', status)`; an unknown
   * code shows itself, in words.
   */
  code(group: TextGroup, code: string, variables?: TextVariables): string;
};

export type Lookup = (key: string, variables?: TextVariables) => string | undefined;

/** Texts in turn with the names of variables. */
type Template = string | readonly string[];

const PLACEHOLDER = /{{(\w+)}}/;
const LEFT_TO_RIGHT = /[A-Za-z]|\d.*\D|\D.*\d/;

/** The look-up of one language. Each text is taken apart once, at its first use. */
export function createLookup(language: string, texts: Texts, defaults: TextVariables): Lookup {
  const ready = new Map<string, Template | undefined>();
  const foreign = language === 'ar' ? LEFT_TO_RIGHT : ARABIC;

  function entry(name: string): Template | undefined {
    if (ready.has(name)) return ready.get(name);
    const text = texts[name.slice(0, name.indexOf('.'))]?.[name];
    const template = text?.includes('{{') ? text.split(PLACEHOLDER) : text;
    ready.set(name, template);
    return template;
  }

  function find(key: string, count: number | undefined): Template | undefined {
    if (count === undefined) return entry(key);
    return (
      (count === 0 ? entry(`${key}_zero`) : undefined) ??
      entry(`${key}_${pluralCategory(language, count)}`) ??
      entry(`${key}_other`) ??
      entry(key)
    );
  }

  function fill(template: readonly string[], variables: TextVariables | undefined): string {
    return template.reduce((text, part, index) => {
      if (index % 2 === 0) return text + part;
      const value = variables?.[part] ?? defaults[part] ?? '';
      const words = figure(value);
      if (typeof value === 'number' && value >= 0) return text + words;
      // A name or phone number of the other direction would shuffle the words around it.
      return text + (foreign.test(words) ? isolate(words, language) : words);
    }, '');
  }

  return (key, variables) => {
    const template = find(key, variables?.count);
    return typeof template === 'object' ? fill(template, variables) : template;
  };
}
