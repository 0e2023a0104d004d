import { release } from './calls/competitions/bookings';
import type { Club } from './club';
import { seedAlerts } from './seed/anomalies';
import { seedCertificates } from './seed/certificates';
import { seedCompetitions } from './seed/competitions';
import { seedContracts } from './seed/contracts';
import { seedDevelopmentPlans } from './seed/developmentPlans';
import { seedEvaluations } from './seed/evaluations';
import { seedEvents } from './seed/events';
import { seedExams } from './seed/exams';
import { seedHonours } from './seed/honours';
import { seedInjuries } from './seed/injuries';
import { seedKpis, seedMetrics } from './seed/kpis';
import { dropPlayers, seedMatches, type Match } from './seed/matches';
import { seedPrescriptions } from './seed/medication';
import { seedComments } from './seed/news';
import { seedNutritionPlans } from './seed/nutritionPlans';
import { seedOpponents } from './seed/opponents';
import { seedPeople } from './seed/people';
import { reservationId, seedCourts } from './seed/places';
import { seedScans } from './seed/qrTaps';
import { seedReservations } from './seed/reservations';
import { seedSports, seedTeams } from './seed/sports';
import { seedTraining } from './seed/training';
import { seedPlanRequests } from './seed/trainingPlans';
import { seedWorkflowRequests } from './seed/workflows';
import { remove, type Table } from './table';

type Forget = (club: Club, id: number) => void;

/** Deletes the records that name somebody or something in this field. */
const those =
  <Row>(seed: (club: Club) => Table<Row>, field: keyof Row): Forget =>
  (club, id) =>
    remove(club.data(seed), (row) => row[field] === id);

const without = (ids: number[], gone: number) => ids.filter((id) => id !== gone);

/** What is about one person alone. Whatever else names somebody does without the name. */
const ofPerson = [
  those(seedInjuries, 'player'),
  those(seedExams, 'player'),
  those(seedPrescriptions, 'player'),
  those(seedCertificates, 'player'),
  those(seedHonours, 'player'),
  those(seedDevelopmentPlans, 'player'),
  those(seedNutritionPlans, 'player'),
  those(seedScans, 'player'),
  those(seedEvaluations, 'coach'),
  those(seedAlerts, 'coach'),
  those(seedContracts, 'person'),
  those(seedReservations, 'user'),
  those(seedComments, 'author'),
  those(seedWorkflowRequests, 'requester'),
  those(seedPlanRequests, 'requester'),
];

/** Its court is free again. */
export function removeMatch(club: Club, match: Match) {
  club.data(seedMatches).delete(match.id);
  club.data(seedReservations).delete(reservationId('match', match.id));
}

export function removePerson(club: Club, id: number) {
  club.data(seedPeople).delete(id);
  for (const forget of ofPerson) forget(club, id);
  for (const competition of club.data(seedCompetitions).values()) {
    competition.players = without(competition.players, id);
    competition.coaches = without(competition.coaches, id);
  }
  for (const event of club.data(seedEvents).values()) if (event.coach === id) event.coach = null;
  for (const match of club.data(seedMatches).values()) {
    if (match.player === id && !match.score) removeMatch(club, match);
    dropPlayers(match, [id]);
  }
}

const ofTeam = [
  those(seedEvents, 'team'),
  those(seedReservations, 'team'),
  those(seedHonours, 'team'),
  those(seedDevelopmentPlans, 'team'),
];

/** What a team has played stays in the records of its rivals. */
export function removeTeam(club: Club, id: number) {
  club.data(seedTeams).delete(id);
  for (const forget of ofTeam) forget(club, id);
  remove(club.data(seedPlanRequests), ({ plan }) => plan.team_id === id);
  remove(club.data(seedMatches), ({ team, score }) => team === id && !score);
  for (const person of club.data(seedPeople).values()) person.teams = without(person.teams, id);
}

export function removeKpi(club: Club, id: number) {
  club.data(seedKpis).delete(id);
  remove(club.data(seedMetrics), ({ kpi }) => kpi === id);
  for (const team of club.data(seedTeams).values()) team.kpis = without(team.kpis, id);
}

const ofSport = [those(seedMatches, 'sport'), those(seedOpponents, 'sport'), those(seedHonours, 'sport')];

export function removeSport(club: Club, id: number) {
  club.data(seedSports).delete(id);
  for (const team of club.data(seedTeams).values()) if (team.sport === id) removeTeam(club, team.id);
  for (const kpi of club.data(seedKpis).values()) if (kpi.sport === id) removeKpi(club, kpi.id);
  for (const forget of ofSport) forget(club, id);
  for (const competition of club.data(seedCompetitions).values()) {
    if (competition.sport !== id) continue;
    release(club, competition);
    club.data(seedCompetitions).delete(competition.id);
  }
  for (const person of club.data(seedPeople).values()) person.sports = without(person.sports, id);
}

/** What was to take place there has no court any more. */
export function removeReservation(club: Club, id: number) {
  club.data(seedReservations).delete(id);
  club.data(seedTraining).lost.add(id);
  for (const match of club.data(seedMatches).values())
    if (reservationId('match', match.id) === id) match.court = null;
}

export function removeCourt(club: Club, id: number) {
  club.data(seedCourts).delete(id);
  remove(club.data(seedReservations), ({ court }) => court === id);
  for (const competition of club.data(seedCompetitions).values())
    competition.courts = without(competition.courts, id);
  for (const match of club.data(seedMatches).values()) if (match.court === id) match.court = null;
}
