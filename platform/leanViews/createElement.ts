import { createElement as create } from 'react';
import type { ElementType, ReactElement } from 'react';
import AccessibilityUtil from 'react-native-web/dist/modules/AccessibilityUtil';
import createDOMProps from 'react-native-web/dist/modules/createDOMProps';
import { LocaleProvider } from 'react-native-web/dist/modules/useLocale';

/** The same few lists of classes are put together anew for every view; one of each is kept. */
const classes = new Map<string, string>();
const kept = (list: string): string => {
  const known = classes.get(list);
  if (known === undefined) classes.set(list, list);
  return known ?? list;
};

/** Draws what a view or a text is in a browser. */
export default function createElement(type: ElementType, props: object, options?: object): ReactElement {
  const tag = (typeof type === 'string' && AccessibilityUtil.propsToAccessibilityComponent(props)) || type;
  const given = createDOMProps(tag, props, options);
  if (given.className) given.className = kept(given.className);
  const element = create(tag, given);
  const { dir, lang, children } = given;
  // Only views inside need to know the direction, and most texts hold but words.
  if (!dir || typeof children !== 'object') return element;
  return create(LocaleProvider, { direction: dir, locale: lang, children: element });
}
