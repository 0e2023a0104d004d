/**
 * Beginnings of query keys; the team's id comes after them.
 */
export const TEAM_PLAYERS_KEY = ['team-players'];
export const TEAM_DETAIL_KEY = ['team-detail'];
