import type { RivalFilter } from './calls';

/** Empty where all are shown. */
export type RivalChoice = Required<Omit<RivalFilter, 'search'>>;

/** Retired rivals wait until they are asked for. */
export const ACTIVE_RIVALS: RivalChoice = { sport_id: '', kind: '', status: 'active' };

export const countFilters = ({ sport_id, kind, status }: RivalChoice): number =>
  [sport_id, kind, status !== ACTIVE_RIVALS.status].filter(Boolean).length;
