export type SharedFile = { name: string; type?: string; content: ArrayBuffer; title: string };
