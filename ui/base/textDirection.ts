import { isValidElement } from 'react';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';

import { ARABIC, LATIN } from '@/i18n/isolate';
import { isLayoutRTL } from '@/platform/layoutDirection';

/** The words of a text and of the texts inside it. */
function wordsOf(children: ReactNode): string {
  if (Array.isArray(children)) return children.map(wordsOf).join('');
  if (isValidElement<{ children?: ReactNode }>(children)) return wordsOf(children.props.children);
  return typeof children === 'string' || typeof children === 'number' ? String(children) : '';
}

interface Direction {
  /** For browsers. */
  dir?: 'rtl' | 'ltr';
  /**
   * Phones go by the first letter, and pass over the pieces of `inOneLine`. A text that is mixed or made of such pieces
   * begins with an invisible one.
   */
  mark?: string;
}

/**
 * A text that mixes languages runs as the layout does: "Omar · تحت 14" begins at the right in Arabic. One that is
 * all of the other language keeps its own direction, or its full stop would come first; numbers read from the left.
 */
function readingOf(words: string) {
  const [arabic, latin] = [ARABIC.test(words), LATIN.test(words)];
  const fromRight = arabic === latin ? isLayoutRTL() && (arabic || !words) : arabic;
  return { fromRight, isMixed: arabic && latin };
}

export function directionOf(children: ReactNode): Direction {
  const words = wordsOf(children);
  const { fromRight, isMixed } = readingOf(words);
  if (Platform.OS === 'web') return { dir: fromRight ? 'rtl' : 'ltr' };
  return isMixed || words.includes('\u2068') ? { mark: fromRight ? '\u200F' : '\u200E' } : {};
}

/** Figures in the order in which a title names what they belong to: turned round, "2–1" would be another result. */
export const inOrderOf = (title: string, figures: string): string =>
  `${readingOf(title).fromRight ? '\u2067' : '\u2066'}${figures}\u2069`;
