import { useRoles } from '@/data/roles/hooks';
import { withStored } from '@/data/shared/options';
import { useSports, useSportsTeams } from '@/data/sports/hooks';

import { teamsLeft } from '../form/choices';
import type { UserEntries } from './entries';
import { roleNeeds } from './roleNeeds';

/** What the account's role asks for, what there is to choose, and which of the chosen teams still hold. */
export function useRoleChoice({ stored, roleName, sports, teams }: UserEntries) {
  const roles = useRoles();
  const sportList = useSports();
  const needs = roleNeeds(roleName, roles.data?.find(({ name }) => name === roleName)?.layoutName);
  const lists = useSportsTeams(needs.teams ? sports.filter(({ noId }) => !noId) : []);
  const left = teamsLeft(teams, lists.teams, stored, sports);
  return {
    roles,
    sportList,
    needs,
    sports: withStored(sportList.data ?? [], stored?.sports ?? []),
    lists,
    offeredTeams: withStored(lists.teams, teamsLeft(stored?.teams ?? [], lists.teams, stored, sports)),
    teams: left,
    /** Until the lists of teams are there, some that hold might be missing. */
    isSettled: left.length === teams.length || !(lists.isLoading || lists.isError),
  };
}

export type RoleChoice = ReturnType<typeof useRoleChoice>;
