import { isValidElement } from 'react';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';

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
  return isMixed(words) || words.includes('\u2068') ? { mark: fromRight ? '\u200F' : '\u200E' } : {};
}

/** Figures in the order in which a title names what they belong to: turned round, "2–1" would be another result. */
export const inOrderOf = (title: string, figures: string): string =>
  `${isFromRight(title, isLayoutRTL()) ? '\u2067' : '\u2066'}${figures}\u2069`;
