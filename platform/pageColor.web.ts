/** Gives the browser's own bars, and what shows beyond the page, its colour. */
export function setPageColor(color: string): void {
  document.querySelector('meta[name=theme-color]')?.setAttribute('content', color);
  document.documentElement.style.backgroundColor = color;
}
