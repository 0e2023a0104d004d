import { asRecord } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';

/** What an answer has besides figures: whom and which days it is about, and how it went. */
const ENVELOPE = new Set(
  `performance_trend trend months message errors error status code detail success player_id player id pk name
  full_name from_date to_date start_date end_date date_from date_to`.split(/\s+/),
);

/** Null when there are none. */
export function toStatistics(answer: unknown): JsonRecord | null {
  const figures = Object.entries(asRecord(answer) ?? {}).filter(([key]) => !ENVELOPE.has(key));
  return figures.some(([, value]) => hasContent(value)) ? Object.fromEntries(figures) : null;
}

function hasContent(value: unknown): boolean {
  if (typeof value === 'string') return value.trim() !== '';
  return typeof value === 'object' ? Object.values(value ?? {}).some(hasContent) : value !== undefined;
}
