export const NAME_WIDTH = 160;
export const DAY_WIDTH = 74;
/** Holds a long name in three lines. */
export const ROW_HEIGHT = 48;
