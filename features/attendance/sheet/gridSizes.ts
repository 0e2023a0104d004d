export const NAME_WIDTH = 160;
export const DAY_WIDTH = 74;
export const ROW_HEIGHT = 44;
