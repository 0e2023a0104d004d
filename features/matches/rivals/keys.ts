export const RIVALS_QUERY_KEY = ['rivals'];
