import type { GalleryPiece } from './registry';

// Node's types hide what the bundler adds to `require`.
const files = (require as unknown as __MetroModuleApi.RequireFunction).context('./pieces', false, /\.tsx$/);

/** The pieces of every file in `pieces/`, by the file's name. */
export const families = files
  .keys()
  .map((file) => ({
    name: file.slice(2, -4),
    pieces: files<{ pieces?: GalleryPiece[] }>(file).pieces ?? [],
  }))
  .filter(({ pieces }) => pieces.length > 0);

export const findPiece = (name: string) =>
  families.flatMap(({ pieces }) => pieces).find((piece) => piece.name === name);
