import type { ReactNode } from 'react';

/** One kit piece in one set of states, as the gallery lists it. */
export interface GalleryPiece {
  /** Path segment and heading, for example "FormTextInput". */
  name: string;
  /** Draws the piece in its states: empty, filled, long text, error, busy, disabled. */
  render: () => ReactNode;
}
