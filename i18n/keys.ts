import type english from './en';
import type { PluralCategory } from './plurals';

type Sections = typeof english;
type Entry = { [Name in keyof Sections]: keyof Sections[Name] }[keyof Sections];
type Stem<Name> = Name extends `${infer Key}_other` ? Key : never;
type GroupOf<Name> = Name extends `${infer Head}.${infer Rest}`
  ? Rest extends `${string}.${string}`
    ? `${Head}.${GroupOf<Rest>}`
    : Head
  : never;

/** A text that varies with a number: ask for it with `count`. */
export type PluralKey = Stem<Entry>;
export type TextKey = Exclude<Entry, `${PluralKey}_${PluralCategory}`>;
/** What stands before the last dot of a key: the place of texts that are read by a code. */
export type TextGroup = GroupOf<TextKey>;
