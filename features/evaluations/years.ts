export const thisYear = () => new Date().getFullYear();

/** This year and the four before it. */
export const selectableYears = (now = thisYear()) => [0, 1, 2, 3, 4].map((back) => now - back);
