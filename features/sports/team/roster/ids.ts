import type { TeamPerson } from '@/data/teams/records';

export const idsOf = (people: readonly TeamPerson[] = []) =>
  people.filter(({ noId }) => !noId).map(({ id }) => id);
