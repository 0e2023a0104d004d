import arabic from './ar';
import english from './en';
import { translator } from './translator';

/** Import it in a test that reads texts: both languages are there at once, and nothing has to be awaited. */
translator.addTexts('en', english);
translator.addTexts('ar', arabic);

/** A text with ordinary blanks also where no line may end, as tests write it. */
export const plain = (text: string): string => text.replaceAll('\u00A0', ' ');
