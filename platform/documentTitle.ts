/** Phones show no title of a screen but its own. */
export function setDocumentTitle(_title: string): void {}
