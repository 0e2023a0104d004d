/*
 * Joins both groups of Arabic sections; an area would win over a first section of its name.
 */
import areas from './areas';
import first from './firstArabic';

export default { ...first, ...areas };
