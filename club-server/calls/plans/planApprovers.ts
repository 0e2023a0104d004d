/*
 * Keeps the list of people who decide on training plans. The list is one array of person ids in
 * the club's data: one call shows its people, another the people who could join it, and the update
 * replaces it. Both listings go through the same grouping by role name.
 */
import type { Club } from '../../club';
import { numbers } from '../../fields';
import { needs, type ClubApp } from '../../http';
import { fullName, seedPeople, type Person } from '../../seed/people';
import { groupBy } from '../../seed/records';
import { roleId, seedRoles, type RoleName } from '../../seed/roles';
import { seedPlanApprovers } from '../../seed/trainingPlans';

const eligible = (['Admin', 'Supervisor', 'Moderator'] satisfies RoleName[]).map(roleId);

/** Who may decide about training plans. */
export function planApproverCalls(app: ClubApp, club: Club) {
  const path = '/planner/training-plan-approvers/';
  const decides = needs('Training Plan - Approvals');
  const roleOf = ({ role }: Person) => club.data(seedRoles).get(role)?.name ?? null;
  const byRole = (people: Person[]) =>
    Object.fromEntries(
      [...groupBy(people, roleOf)].map(([role, own]) => [
        role,
        own.map((person) => ({ id: person.id, name: fullName(person), role, avatar_url: person.photo })),
      ]),
    );

  app.get(path, decides, (c) => {
    const people = club.data(seedPlanApprovers).ids.flatMap((id) => club.data(seedPeople).get(id) ?? []);
    return c.json({ approvers_by_role: byRole(people) });
  });

  app.get(`${path}to-be-added/`, decides, (c) => {
    const { ids } = club.data(seedPlanApprovers);
    // A candidate is active, holds an eligible role and isn't on the list yet, so nobody shows up
    // in both listings.
    const others = [...club.data(seedPeople).values()].filter(
      ({ id, role, active }) => active && eligible.includes(role) && !ids.includes(id),
    );
    return c.json({ users_by_role: byRole(others) });
  });

  app.put(`${path}update/`, decides, (c) => {
    // The sent ids replace the whole array, so a caller who adds one approver has to send the
    // present ones too.
    club.data(seedPlanApprovers).ids = numbers(c.get('body').approver_ids);
    return c.json({});
  });
}
