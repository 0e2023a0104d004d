/** Gives the browser's own bars, and what shows beyond the page, its colour. A phone has its status bar. */
export function setPageColor(_color: string): void {}
