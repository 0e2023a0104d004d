/** The server names one field in several ways; a key list holds them in the order in which they count. */
export type Keys = readonly string[];
export type JsonRecord = Record<string, unknown>;

/** Lists count as records too: the server sends some envelopes as lists. */
export function asRecord(value: unknown): JsonRecord | null {
  return typeof value === 'object' && value !== null ? (value as JsonRecord) : null;
}

/** Opens an envelope. A record that merely has a `data` field is none. */
export function unwrap(value: unknown): unknown {
  const record = asRecord(value);
  return record && 'data' in record && ('errors' in record || 'message' in record) ? record.data : value;
}

export function pickArray(value: unknown, keys: Keys): unknown[] {
  if (Array.isArray(value)) return value;
  const record = asRecord(value);
  if (record) {
    for (const key of keys) {
      const found = record[key];
      if (Array.isArray(found)) return found;
    }
  }
  return [];
}

export function extractList(answer: unknown, keys: Keys): unknown[] {
  const opened = unwrap(answer);
  const results = asRecord(opened)?.results;
  if (Array.isArray(results)) return results;
  const paged = pickArray(results, keys);
  return paged.length > 0 ? paged : pickArray(opened, keys);
}

export function pickString(value: unknown, keys: Keys, fallback = ''): string {
  const record = asRecord(value);
  if (record) {
    for (const key of keys) {
      const found = record[key];
      if (typeof found === 'string' && found !== '') return found;
    }
  }
  return fallback;
}

/** Names that a phone has sent in percents, as the club may have kept them. */
export function pickFileName(value: unknown, keys: Keys, fallback = ''): string {
  const name = pickString(value, keys, fallback);
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

export function pickNumber(value: unknown, keys: Keys, fallback = 0): number {
  if (typeof value === 'number') return value;
  const record = asRecord(value);
  if (record) {
    for (const key of keys) {
      const found = record[key];
      if (typeof found === 'number') return found;
      if (typeof found === 'string' && found !== '') {
        const read = Number(found);
        if (!Number.isNaN(read)) return read;
      }
    }
  }
  return fallback;
}

export function pickNumberOrNull(value: unknown, keys: Keys): number | null {
  const record = asRecord(value);
  if (record) {
    for (const key of keys) {
      const found = record[key];
      if (typeof found === 'number') return found;
    }
  }
  return null;
}

export function pickBoolean(value: unknown, keys: Keys, fallback = false): boolean {
  const record = asRecord(value);
  if (record) {
    for (const key of keys) {
      const found = record[key];
      if (typeof found === 'boolean') return found;
      if (typeof found === 'number') return found !== 0;
      if (typeof found === 'string') {
        const word = found.trim().toLowerCase();
        if (word === 'true' || word === 'yes' || word === '1') return true;
        if (word === 'false' || word === 'no' || word === '0') return false;
      }
    }
  }
  return fallback;
}

/** Ids are texts in the app, whatever the server sends. */
export function pickId(value: unknown, keys: Keys): string | null;
export function pickId<Fallback>(value: unknown, keys: Keys, fallback: Fallback): string | Fallback;
export function pickId(value: unknown, keys: Keys, fallback: unknown = null): unknown {
  const record = asRecord(value);
  if (record) {
    for (const key of keys) {
      const found = record[key];
      if (typeof found === 'string' && found !== '') return found;
      if (typeof found === 'number') return String(found);
    }
  }
  return fallback;
}

/** The name in a field that holds either a name or a record with one. */
export function pickNamed(value: unknown, keys: Keys): string {
  const record = asRecord(value);
  if (record) {
    for (const key of keys) {
      const found = record[key];
      const inner = asRecord(found);
      const name = inner ? (inner.name ?? inner.title) : found;
      if (typeof name === 'string' && name !== '') return name;
    }
  }
  return '';
}
