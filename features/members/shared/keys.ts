export const CLUB_MEMBERS_QUERY_KEY = ['club-members'];
