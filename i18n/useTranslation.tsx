import { Fragment, useSyncExternalStore } from 'react';
import type { ReactNode } from 'react';

import { translator } from './translator';
import type { TextKey, TextVariables } from './translator';

/** Draws the component again when the language changes. */
export function useTranslation() {
  const t = useSyncExternalStore(
    translator.subscribe,
    () => translator.t,
    () => translator.t,
  );
  return { t, language: translator.language };
}

type TransProps = {
  text: TextKey;
  variables?: TextVariables;
  /** How each named element of the text is drawn: `{ accent: (word) => <Text …>{word}</Text> }`. */
  elements: Record<string, (content: string) => ReactNode>;
};

/** A text with a named element, such as "Select <accent>File</accent>". Place it inside a `Text`. */
export function Trans({ text, variables, elements }: TransProps) {
  const { t } = useTranslation();
  // Every third piece is an element's name, and its content follows.
  const pieces = t(text, variables).split(/<(\w+)>(.*?)<\/\1>/);
  return pieces.map((piece, index) => {
    if (index % 3 === 1) return null;
    const draw = index % 3 === 2 ? elements[pieces[index - 1] ?? ''] : undefined;
    return <Fragment key={index}>{draw ? draw(piece) : piece}</Fragment>;
  });
}
