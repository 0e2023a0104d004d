/** Where something lies in its window. */
export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** What of the window's height can be seen: between the status bar and the keyboard. */
export interface Visible {
  top: number;
  bottom: number;
}

/** The strip of the window that a panel may fill, and the edge of it that touches the field. */
export interface Place {
  top: number;
  height: number;
  upward: boolean;
}

export const DROPDOWN_MAX_HEIGHT = 232;

const GAP = 6;
const EDGE = 8;
const LEAST_HEIGHT = 150;

/** Below the field unless a full list has no room there and more room above. */
export function placeDropdown(anchor: Frame, visible: Visible): Place {
  const bottom = anchor.y + anchor.height;
  const below = visible.bottom - bottom;
  const upward = below < DROPDOWN_MAX_HEIGHT && anchor.y > below;

  if (upward) {
    const end = Math.min(anchor.y - GAP, visible.bottom - EDGE);
    const top = Math.min(visible.top + EDGE, end - LEAST_HEIGHT);
    return { top, height: end - top, upward };
  }
  const end = visible.bottom - EDGE;
  const top = Math.max(Math.min(bottom + GAP, end - LEAST_HEIGHT), visible.top);
  return { top, height: Math.max(end - top, LEAST_HEIGHT), upward };
}

/** Small controls have options that are longer than themselves. */
const LEAST_WIDTH = 200;

/**
 * As wide as the control and never beyond the window. A wider one begins with its control, or ends with it in the
 * further half: it would stand out over the edge of a form.
 */
export function placeSideways({ x, ...anchor }: Frame, window: number, isRTL: boolean) {
  const width = Math.max(anchor.width, Math.min(LEAST_WIDTH, window - 2 * EDGE));
  // Measured x counts from the window's left, also where the layout runs from the right.
  const begins = isRTL ? window - x - anchor.width : x;
  const isFurther = begins + anchor.width / 2 > window / 2;
  const start = isFurther ? begins + anchor.width - width : begins;
  return { start: Math.max(0, Math.min(start, window - EDGE - width)), width };
}
