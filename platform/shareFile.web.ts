import type { SharedFile } from './shareFile.types';

export type { SharedFile };

/** Saves the file where the browser keeps its downloads. */
export async function shareFile({ name, type, content }: SharedFile): Promise<boolean> {
  const uri = URL.createObjectURL(new Blob([content], { type }));
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
  // The download reads the address a moment after the click.
  setTimeout(() => URL.revokeObjectURL(uri), 60_000);
  return true;
}

/** The browser's downloads are its user's own. */
export function deleteSharedFiles(): void {}
