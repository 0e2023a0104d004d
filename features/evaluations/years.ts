export const thisYear = () => new Date().getFullYear();

/** Whether a list that opens with this year leaves out what was then. */
export const isOtherYear = (year: number | undefined) => year !== undefined && year !== thisYear();

/** This year and the four before it. */
export const selectableYears = (now = thisYear()) => [0, 1, 2, 3, 4].map((back) => now - back);
