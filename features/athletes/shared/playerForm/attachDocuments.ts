import type { PickedFile } from '@/core/server/files';
import { pickDocuments } from '@/platform/documentPicker';

const ACCEPTED = [
  'application/pdf',
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'image/jpeg',
  'image/png',
];

const LARGEST = 10 * 1024 * 1024;

/** The documents that the user has picked, without those that the club would refuse for their size. */
export async function attachDocuments(): Promise<{ files: PickedFile[]; tooLarge: boolean }> {
  const picked = await pickDocuments({ types: ACCEPTED, multiple: true });
  const kept = picked.filter(({ fileSize = 0 }) => fileSize <= LARGEST);
  return {
    files: kept.map(({ uri, fileName, mimeType }) => ({
      uri,
      name: fileName ?? undefined,
      type: mimeType ?? 'application/octet-stream',
    })),
    tooLarge: kept.length < picked.length,
  };
}
