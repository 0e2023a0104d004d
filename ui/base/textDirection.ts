import { isValidElement } from 'react';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';

import { FROM_RIGHT } from '@/core/words/digits';
import { isFromRight, isMixed } from '@/i18n/isolate';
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
  /** Phones give each paragraph its own direction, a browser only where it is told to. */
  paragraphs?: object | false;
  /**
   * Phones go by the first letter, and pass over the pieces of `inOneLine`. A text that is mixed or made of such pieces
   * begins with an invisible one.
   */
  mark?: string;
  /** Stands in place of the words. */
  text?: string;
}

export function directionOf(children: ReactNode): Direction {
  const words = wordsOf(children);
  const fromRight = isFromRight(words, isLayoutRTL());
  if (Platform.OS === 'web') {
    return {
      dir: fromRight ? 'rtl' : 'ltr',
      paragraphs: words.includes('\n') && { unicodeBidi: 'plaintext' },
    };
  }
  const [toTheLeft, toTheRight] = ['\u200F', '\u200E'];
  // Android puts all paragraphs on the side where the first one belongs, and one of the other direction on the opposite
  // side. Here each runs as the layout does, and its words keep to themselves.
  if (children === words && isMixed(words) && /^[^\u2068]*\n[^\u2068]*$/.test(words)) {
    return { text: words.replace(/.+/g, `${isLayoutRTL() ? toTheLeft : toTheRight}\u2068$&\u2069`) };
  }
  return isMixed(words) || words.includes('\u2068') ? { mark: fromRight ? toTheLeft : toTheRight } : {};
}

/** Figures in the order in which a title names what they belong to: turned round, "2–1" would be another result. */
export const inOrderOf = (title: string, figures: string): string =>
  `${isFromRight(title, isLayoutRTL()) ? FROM_RIGHT : '\u2066'}${figures}\u2069`;
