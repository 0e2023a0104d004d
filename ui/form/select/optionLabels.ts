import type { NamedOption } from './options';

interface Described<Id> {
  id: Id;
  name: string;
  /** What may tell it apart from a namesake, the best first: a phone number, a sport, a position. */
  detail?: string | readonly string[] | null;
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
 * One label for each record, and from each label back to its record. A name that only one record bears is its label;
 * namesakes bear what tells them apart, or are counted. Records that came without an id can't be chosen.
 */
export function optionLabels<T, Id extends string | number>(
  records: readonly T[],
  describe: (record: T) => Described<Id>,
): OptionLabels<T, Id> {
  const byId = new Map(records.filter(hasId).map((record) => [describe(record).id, record]));
  const entries = [...byId.values()].map((record) => ({ record, ...describe(record) }));
  const details = new Map<string, Details[]>();
  for (const { name, detail } of entries) {
    const known = details.get(name);
    if (known) known.push(listOf(detail));
    else details.set(name, [listOf(detail)]);
  }
  const telling = new Map([...details].map(([name, namesakes]) => [name, tellingPlace(namesakes)]));

  const byLabel = new Map<string, T>();
  const labelById = new Map<Id, string>();
  for (const { record, id, name, detail } of entries) {
    const place = telling.get(name);
    const said = place === undefined ? listOf(detail) : listOf(detail).slice(place, place + 1);
    const alone = details.get(name)?.length === 1;
    const whole = alone ? name : [name, ...said.filter(Boolean)].join(' · ');
    let label = whole;
    const isTaken = () => byLabel.has(label) || (label !== name && details.has(label));
    for (let count = 2; isTaken(); count += 1) label = `${whole} (${count})`;
    byLabel.set(label, record);
    labelById.set(id, label);
  }

  return {
    labels: [...byLabel.keys()],
    options: [...labelById].map(([id, name]) => ({ id, name })),
    labelOf: (id) => (id == null ? null : (labelById.get(id) ?? null)),
    recordOf: (label) => (label == null ? undefined : byLabel.get(label)),
  };
}

type Details = readonly string[];

const hasId = (record: unknown) => !(record as { noId?: boolean }).noId;

const listOf = (detail: string | Details | null = null): Details => [detail ?? []].flat();

/** The place of the detail in which all namesakes differ, if there is one. */
function tellingPlace(namesakes: readonly Details[]): number | undefined {
  const places = namesakes.flatMap((details) => [...details.keys()]);
  return [...new Set(places)].find(
    (place) => new Set(namesakes.map((details) => details[place] ?? '')).size === namesakes.length,
  );
}
