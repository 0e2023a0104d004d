const club = document.title;

/** Names the screen where the browser lists its tabs and its history. */
export function setDocumentTitle(title: string): void {
  document.title = `${title} · ${club}`;
}
