/*
 * Joins both groups of English sections, whose type also yields the text keys.
 */
import areas from './areas';
import first from './firstEnglish';

export default { ...first, ...areas };
