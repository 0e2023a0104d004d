/** Only for the browser's twins. Each dialog joins the document when it opens, so the last one lies above the others. */
export const uppermostDialog = (): Element | undefined =>
  [...document.querySelectorAll('dialog[open]')].at(-1);
