// A browser reads a hint only from another element of the page.
const shelf = document.createElement('div');
shelf.hidden = true;
document.body.append(shelf);
const ids = new Map<string, string>();

/** What a press does, for those who hear it after the control's name. */
export function hint(text?: string): { accessibilityHint?: string } {
  if (!text) return {};
  const id = ids.get(text) ?? `hint-${ids.size}`;
  if (!ids.has(text)) {
    ids.set(text, id);
    const label = document.createElement('i');
    label.id = id;
    label.ariaLabel = text;
    shelf.append(label);
  }
  return { 'aria-describedby': id } as object;
}
