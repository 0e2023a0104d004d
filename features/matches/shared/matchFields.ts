import { minutesOf } from '@/core/dates/timeValues';
import type { TimeOfDay } from '@/core/dates/timeValues';
import { padded } from '@/core/words/digits';
import { changesIn, isGiven, isKept } from '@/shell/uiKit';
import type { Edited, MergedAsOne } from '@/shell/uiKit';

import { isInternal } from '../records/match';
import type { Match, MatchCompetitionOption, MatchInput } from '../records/match';

/** What the form of a match holds; texts and ids are empty until they are given. */
export interface MatchFields {
  /** The match that is edited, as it was read. */
  stored?: Match;
  sportId: string;
  /** Whether an athlete was chosen to play for the club, and no team. */
  individual: boolean;
  teamId: string;
  playerId: string;
  opponentId: string;
  /** Null for a match that belongs to none. */
  leagueId: string | null;
  championshipId: string | null;
  type: string;
  locationType: string;
  courtId: string;
  venue: string;
  date: string;
  startTime: TimeOfDay;
  endTime: TimeOfDay;
}

export const NEW_MATCH: MatchFields = {
  sportId: '',
  individual: false,
  teamId: '',
  playerId: '',
  opponentId: '',
  leagueId: null,
  championshipId: null,
  type: '',
  locationType: '',
  courtId: '',
  venue: '',
  date: '',
  startTime: '',
  endTime: '',
};

/** When it is, where, and who plays for what. */
export const MERGED_AS_ONE: MergedAsOne<MatchFields> = [
  ['date', 'startTime', 'endTime'],
  ['locationType', 'courtId', 'venue'],
  ['sportId', 'individual', 'teamId', 'playerId', 'leagueId', 'championshipId'],
];

/** A competition that a match is played for, with the sport that it is played in. */
export interface LockedCompetition {
  kind: 'league' | 'championship';
  id: string;
  name: string;
  sportId: string;
  sportName: string;
}

export const fieldsFor = ({ kind, id, sportId }: LockedCompetition): MatchFields => ({
  ...NEW_MATCH,
  sportId,
  [kind === 'league' ? 'leagueId' : 'championshipId']: id,
});

export function fieldsOf(match: Match): MatchFields {
  const { sportId, teamId, playerId, opponentId, type, locationType, courtId, date, startTime } = match;
  return {
    stored: match,
    sportId,
    individual: teamId === '' && playerId !== '',
    teamId,
    playerId,
    opponentId,
    leagueId: match.leagueId || null,
    championshipId: match.championshipId || null,
    type,
    locationType,
    courtId,
    venue: isOnCourt({ locationType, courtId }) ? '' : match.location,
    date,
    startTime,
    endTime: endOf(match),
  };
}

/** A place of a kind that the app doesn't know is a court where it has one. */
export const isOnCourt = ({ locationType, courtId }: Pick<MatchFields, 'locationType' | 'courtId'>) =>
  isInternal(locationType) || (courtId !== '' && !/external/i.test(locationType));

/** Whatever depends on the sport has to be chosen again. */
export const ofSport = (
  { leagueId, championshipId }: MatchFields,
  sportId: string,
): Partial<MatchFields> => ({
  sportId,
  individual: false,
  teamId: '',
  playerId: '',
  opponentId: '',
  courtId: '',
  leagueId: leagueId && '',
  championshipId: championshipId && '',
});

/** A team that may not play in the chosen competition leaves the form. */
export const inCompetition = ({ teamId }: MatchFields, competition: MatchCompetitionOption | undefined) =>
  !competition || mayPlay(competition, teamId) ? {} : { teamId: '' };

export const mayPlay = ({ teamIds }: MatchCompetitionOption, teamId: string): boolean =>
  teamIds.length === 0 || teamIds.includes(teamId);

/** Back in the club, a match is played where it was. */
export const atPlace = ({ stored, sportId, courtId }: MatchFields, locationType: string) => {
  const before = stored?.sportId === sportId ? stored.courtId : '';
  return isInternal(locationType)
    ? { locationType, venue: '', courtId: courtId || before }
    : { locationType, courtId: '' };
};

const LAST_MINUTE = 24 * 60 - 1;

/** The form shows no match beyond midnight, though one may be stored. */
function endOf({ startTime, durationHours }: Match): TimeOfDay {
  const end = Math.min(minutesOf(startTime) + Math.round(durationHours * 60), LAST_MINUTE);
  return durationHours > 0 && end > 0 ? `${padded(Math.floor(end / 60))}:${padded(end % 60)}` : '';
}

/** Hours; times that nobody has touched keep the stored ones. */
function durationOf({ stored, startTime, endTime }: MatchFields): number {
  const untouched = stored && startTime === stored.startTime && endTime === endOf(stored);
  return untouched ? stored.durationHours : (minutesOf(endTime) - minutesOf(startTime)) / 60;
}

export function isComplete(form: Edited<MatchFields>): boolean {
  const { values } = form;
  return (
    isGiven(form, 'sportId', 'type', 'locationType', 'date') &&
    // In another sport everybody has to be chosen anew, and the court with them.
    isGiven(
      form,
      [values.individual ? 'playerId' : 'teamId', 'individual', 'sportId'],
      ['opponentId', 'sportId'],
    ) &&
    isGiven(
      form,
      isOnCourt(values) ? ['courtId', 'locationType', 'sportId'] : ['venue', 'locationType', 'courtId'],
    ) &&
    values.leagueId !== '' &&
    values.championshipId !== '' &&
    (durationOf(values) > 0 || isKept(form, 'startTime', 'endTime'))
  );
}

export const toMatchInput = (fields: MatchFields): MatchInput => ({
  sportId: fields.sportId,
  teamId: fields.individual ? '' : fields.teamId,
  playerId: fields.individual ? fields.playerId : '',
  opponentId: fields.opponentId,
  type: fields.type,
  leagueId: fields.leagueId ?? '',
  championshipId: fields.championshipId ?? '',
  locationType: fields.locationType,
  courtId: fields.courtId,
  venue: fields.venue.trim(),
  date: fields.date,
  startTime: fields.startTime,
  durationHours: durationOf(fields).toFixed(2),
});

/** What is sent of one that is edited. */
export const matchChanges = ({ start, values }: Edited<MatchFields>): Partial<MatchInput> =>
  changesIn(toMatchInput(start), toMatchInput(values), [
    ['teamId', 'playerId'],
    ['locationType', 'courtId', 'venue'],
  ]);
