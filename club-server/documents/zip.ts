/*
 * Packs texts into a zip archive and unpacks archives again. An archive holds each file behind a
 * local header, then a directory that repeats the headers with their offsets, then an end record
 * that says where the directory is. zip writes in that order; unzip starts from the end record and
 * works back.
 */
import { inflateRawSync } from 'node:zlib';

const crcTable = Array.from({ length: 256 }, (_, byte) => {
  let crc = byte;
  for (let bit = 0; bit < 8; bit++) crc = crc & 1 ? (crc >>> 1) ^ 0xedb88320 : crc >>> 1;
  return crc >>> 0;
});

/**
 * The result has to be unsigned, as a negative number couldn't be written. Empty data gives 0.
 */
function crc32(data: Buffer): number {
  let crc = 0xffffffff;
  for (const byte of data) crc = (crc >>> 8) ^ (crcTable[(crc ^ byte) & 0xff] ?? 0);
  return (crc ^ 0xffffffff) >>> 0;
}

/**
 * Little-endian fields of fixed width. A value too large for its field throws, such as a count of
 * files above 65535.
 */
const numbers = (...pairs: [value: number, bytes: 2 | 4][]) =>
  Buffer.concat(
    pairs.map(([value, bytes]) => {
      const buffer = Buffer.alloc(bytes);
      buffer.writeUIntLE(value, 0, bytes);
      return buffer;
    }),
  );

/** Packs files without compressing them: ours are small. */
export function zip(files: Record<string, string>): Buffer {
  const parts: Buffer[] = [];
  const directory: Buffer[] = [];
  let offset = 0;
  for (const [name, content] of Object.entries(files)) {
    // Lengths in the headers count bytes, so the name is encoded before it is measured.
    const path = Buffer.from(name);
    const data = Buffer.from(content);
    // Version, flags, method, time, date (1 January 2026), checksum, both sizes, length of the name, no extras.
    const entry = numbers(
      [20, 2],
      [0, 2],
      [0, 2],
      [0, 2],
      [0x5c21, 2],
      [crc32(data), 4],
      [data.length, 4],
      [data.length, 4],
      [path.length, 2],
      [0, 2],
    );
    const local = Buffer.concat([numbers([0x04034b50, 4]), entry, path, data]);
    // The offset is that of the local header just built, so it may only grow afterwards. A file
    // "a" with "hi" takes 30 + 1 + 2 = 33 bytes, and the next one starts at 33.
    directory.push(
      numbers([0x02014b50, 4], [20, 2]),
      entry,
      numbers([0, 2], [0, 2], [0, 2], [0, 4], [offset, 4]),
      path,
    );
    parts.push(local);
    offset += local.length;
  }
  const index = Buffer.concat(directory);
  const count = parts.length;
  const end = numbers(
    [0x06054b50, 4],
    [0, 2],
    [0, 2],
    [count, 2],
    [count, 2],
    [index.length, 4],
    [offset, 4],
    [0, 2],
  );
  return Buffer.concat([...parts, index, end]);
}

/** The texts of the files in an archive, whoever packed it. */
export function unzip(archive: Buffer): Map<string, string> {
  const files = new Map<string, string>();
  // Searched from the back, as a comment may follow the end record.
  const end = archive.lastIndexOf(Buffer.from('PK\x05\x06', 'latin1'));
  if (end < 0) throw new Error('This is no archive.');
  let at = archive.readUInt32LE(end + 16);
  for (let left = archive.readUInt16LE(end + 10); left > 0; left--) {
    // Sizes come from the directory, because a local header may leave them at zero when an archive
    // was streamed.
    const [method, size] = [archive.readUInt16LE(at + 10), archive.readUInt32LE(at + 20)];
    const [name, extra, comment] = [28, 30, 32].map((place) => archive.readUInt16LE(at + place));
    const local = archive.readUInt32LE(at + 42);
    // The extra field can differ in length between local header and directory, so the local
    // lengths count here.
    const start = local + 30 + archive.readUInt16LE(local + 26) + archive.readUInt16LE(local + 28);
    const data = archive.subarray(start, start + size);
    const path = archive.toString('utf8', at + 46, at + 46 + (name ?? 0));
    files.set(path, (method === 8 ? inflateRawSync(data) : data).toString('utf8'));
    at += 46 + (name ?? 0) + (extra ?? 0) + (comment ?? 0);
  }
  return files;
}
