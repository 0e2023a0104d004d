/** The page size of this area's lists, and the last page that is ever asked for. */
export const PAGE_SIZE = 10;
export const LAST_PAGE = 80;
