/** The room beside the words of a tab, the usual one first. */
const PADDINGS = [15, 14, 13, 12, 11, 10, 16, 17, 18, 19, 20] as const;
export const TAB_GAP = 8;
/** The margin at both ends of the row, where it fades. */
const EDGE = 18;
const BORDER = 1;
/** Less of a tab can hardly be seen there. */
const LEAST = 32;

/**
 * A row that ended between two tabs would hide that it goes on. There a little less room beside the words, or a little
 * more, has the edge cut the words of a tab.
 */
export function tabPadding(widths: readonly number[], room: number): number {
  const shows = PADDINGS.find((padding) => {
    let start = EDGE;
    for (const width of widths) {
      const beside = padding + BORDER;
      const end = start + width + 2 * beside;
      if (end > room - EDGE) return room - start >= LEAST && end - beside > room;
      start = end + TAB_GAP;
    }
    return true;
  });
  return shows ?? PADDINGS[0];
}
