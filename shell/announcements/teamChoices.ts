interface Team {
  id: string;
  noId?: true;
  name: string;
  sportId: string;
  sportName: string;
}

/**
 * The names that teams are offered by. The club may have several teams of one name, and who ticks it means all of
 * them.
 */
export function teamChoices(teams: readonly Team[], sports: number) {
  const idsByLabel = new Map<string, number[]>();
  const labelById = new Map<number, string>();
  const sportIds = new Set<string>();
  for (const { id: text, noId, name, sportId, sportName } of teams) {
    const id = Number(text);
    if (noId || Number.isNaN(id)) continue;
    const label = sports > 1 ? `${name} · ${sportName}` : name;
    idsByLabel.set(label, [...(idsByLabel.get(label) ?? []), id]);
    labelById.set(id, label);
    sportIds.add(sportId);
  }
  const idsOf = (labels: readonly string[]) => labels.flatMap((label) => idsByLabel.get(label) ?? []);
  /** Of teams that are no longer offered nothing is left. */
  const labelsOf = (ids: readonly number[]) => [...new Set(ids.flatMap((id) => labelById.get(id) ?? []))];
  return { labels: [...idsByLabel.keys()], sportIds, idsOf, labelsOf };
}
