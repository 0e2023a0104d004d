export const MATCHES_QUERY_KEY = ['matches'];
