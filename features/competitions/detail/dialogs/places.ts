import type { CompetitionPodium, PodiumCandidate, PodiumEntry } from '../../records/people';
import type { PodiumInput } from '../../records/writes';

/** The club's own, and whom it played. */
export type Side = 'entrants' | 'opponents';

export const PLACES = ['first', 'second', 'third'] as const;
export type Place = (typeof PLACES)[number];

/** Who came where; several may share a place. */
export type Places = Record<Place, string[]>;

export const NO_PLACES: Places = { first: [], second: [], third: [] };

/** Only the first three count: whoever came later isn't on the podium. */
function placesOf(entries: readonly PodiumEntry[]): Places {
  const at = (rank: number) =>
    entries.flatMap((entry) => (entry.rank === rank && !entry.noId ? entry.id : []));
  return { first: at(1), second: at(2), third: at(3) };
}

export const placeOf = (places: Places, id: string): Place | undefined =>
  PLACES.find((place) => places[place].includes(id));

/** A tap gives somebody the place, or takes it away again. Nobody has two. */
export function placed(places: Places, place: Place, id: string): Places {
  const without = (ids: string[]) => ids.filter((other) => other !== id);
  const others = {
    first: without(places.first),
    second: without(places.second),
    third: without(places.third),
  };
  return places[place].includes(id) ? others : { ...others, [place]: [...others[place], id] };
}

export interface PodiumFields extends Record<Side, Places> {
  stored?: CompetitionPodium;
  finalPosition: string;
}

/** Whoever holds a medal can be found, also when they take part no more: else nobody could take it away. */
const withHolders = (candidates: readonly PodiumCandidate[], holders: readonly PodiumEntry[]) => [
  ...candidates,
  ...holders.filter(({ id }) => !candidates.some((candidate) => candidate.id === id)),
];

export const fieldsOf = (podium: CompetitionPodium): PodiumFields => ({
  stored: {
    ...podium,
    entrants: withHolders(podium.entrants, podium.podium),
    opponents: withHolders(podium.opponents, podium.opponentPodium),
  },
  entrants: placesOf(podium.podium),
  opponents: placesOf(podium.opponentPodium),
  finalPosition: podium.finalPosition,
});

export const toPodiumInput = ({ stored, entrants, opponents, finalPosition }: PodiumFields): PodiumInput => ({
  ...entrants,
  firstOpponents: opponents.first,
  secondOpponents: opponents.second,
  thirdOpponents: opponents.third,
  finalPosition: stored?.isGroup ? finalPosition.trim() : undefined,
});
