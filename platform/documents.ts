import { File, Paths } from 'expo-file-system';

/** The text of a document, or null when there is none of that name. */
export async function readDocument(name: string): Promise<string | null> {
  const file = new File(Paths.document, name);
  return file.exists ? await file.text() : null;
}

export async function writeDocument(name: string, text: string): Promise<void> {
  new File(Paths.document, name).write(text);
}

export async function deleteDocument(name: string): Promise<void> {
  const file = new File(Paths.document, name);
  if (file.exists) file.delete();
}
