/** What the file system knows of a file; the content is read when it is asked for. */
export type LocalFile = { name: string; type: string; bytes: () => Promise<Uint8Array> };

/** A file as a part of a form body. */
export type FilePart = { uri: string; name: string; type?: string; bytes: () => Promise<Uint8Array> };
