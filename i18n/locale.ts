import { translator } from './translator';

/** How dates and numbers are written. In Arabic too with the digits that stand everywhere else in the app. */
export const locale = (): string => (translator.language === 'ar' ? 'ar-EG-u-nu-latn' : 'en-GB');
