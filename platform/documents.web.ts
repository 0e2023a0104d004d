/** The text of a document, or null when there is none of that name. */
export async function readDocument(name: string): Promise<string | null> {
  return localStorage.getItem(name);
}

export async function writeDocument(name: string, text: string): Promise<void> {
  localStorage.setItem(name, text);
}

export async function deleteDocument(name: string): Promise<void> {
  localStorage.removeItem(name);
}
