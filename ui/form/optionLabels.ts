import type { NamedOption } from './options';

interface Described<Id> {
  id: Id;
  name: string;
  /** What tells it apart from a namesake: a team, a year, a phone number. */
  detail?: string | null;
}

export interface OptionLabels<T, Id extends string | number> {
  /** For selects that work on texts. */
  labels: string[];
  /** For pickers that work on ids. */
  options: NamedOption<Id>[];
  /** The label of a stored id; null when no record has it, so that a select shows its placeholder. */
  labelOf(id: Id | null | undefined): string | null;
  /** The record that a chosen label stands for. */
  recordOf(label: string | null | undefined): T | undefined;
}

/**
 * One label for each record, and from each label back to its record. A name that only one record bears is its
 * label; of namesakes each bears its detail too, or its id where details don't tell them apart.
 */
export function optionLabels<T, Id extends string | number>(
  records: readonly T[],
  describe: (record: T) => Described<Id>,
): OptionLabels<T, Id> {
  const byId = new Map(records.map((record) => [describe(record).id, record]));
  const entries = [...byId.values()].map((record) => ({ record, ...describe(record) }));

  const withDetail = (entry: Described<Id>) =>
    entry.detail ? `${entry.name} · ${entry.detail}` : entry.name;
  const names = tally(entries.map((entry) => entry.name));
  const detailed = tally(entries.map(withDetail));

  const byLabel = new Map<string, T>();
  const labelById = new Map<Id, string>();
  for (const entry of entries) {
    let label = entry.name;
    if (names.get(label) !== 1) {
      label = withDetail(entry);
      if (detailed.get(label) !== 1) label = `${entry.name} · ${entry.id}`;
      while (names.has(label) || byLabel.has(label)) label = `${label} · ${entry.id}`;
    }
    byLabel.set(label, entry.record);
    labelById.set(entry.id, label);
  }

  return {
    labels: [...byLabel.keys()],
    options: [...labelById].map(([id, name]) => ({ id, name })),
    labelOf: (id) => (id == null ? null : (labelById.get(id) ?? null)),
    recordOf: (label) => (label == null ? undefined : byLabel.get(label)),
  };
}

function tally(texts: readonly string[]): Map<string, number> {
  const counts = new Map<string, number>();
  for (const text of texts) counts.set(text, (counts.get(text) ?? 0) + 1);
  return counts;
}
