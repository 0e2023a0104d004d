import { page } from '../../answers';
import type { Club } from '../../club';
import { number, text } from '../../fields';
import { blank, check, found, needs, type ClubApp, type ClubContext } from '../../http';
import { seedMembers } from '../../seed/members';
import { seedViolations, severities, violationTypes, type Violation } from '../../seed/violations';
import { insert } from '../../table';
import { shownAll, shownOne } from '../../words';

export const openViolationsOf = (club: Club, member: number) =>
  [...club.data(seedViolations).values()].filter((one) => one.member === member && one.status === 'open');

/** What members are reproached with; the club calls them complaints. */
export function violationCalls(app: ClubApp, club: Club) {
  const base = '/stakeholders_dashboard/complaints';
  const violations = () => club.data(seedViolations);
  const violationOf = (c: ClubContext) => found(violations().get(Number(c.req.param('id'))));
  const mayReport = needs('Add Club Member Violation');
  const maySettle = needs('View Club Member Violations');

  app.get('/stakeholders_dashboard/complaint-types/list/', mayReport, (c) =>
    c.json({ complaint_types: shownAll(c, violationTypes) }),
  );

  app.get(`${base}/list/`, maySettle, (c) => {
    const member = found(club.data(seedMembers).get(Number(c.req.query('member_id'))), 'member');
    const own = [...violations().values()]
      .filter((one) => one.member === member.id)
      .sort((a, b) => (a.created < b.created ? 1 : -1));
    const row = (one: Violation) => ({
      id: one.id,
      complaint_type: shownOne(c, violationTypes, one.type),
      severity_level: one.severity,
      description: one.description,
      status: one.status,
      created_at: one.created,
      resolution_notes: one.resolution,
      dismiss_notes: one.dismissal,
      dependent_name: member.dependents.find(({ id }) => id === one.dependant)?.name ?? '',
      extra_fees: one.fees,
    });
    return page(c, 'complaints', own, row, {
      statistics: {
        total_complaints: own.length,
        open_complaints: openViolationsOf(club, member.id).length,
        total_extra_fees: own.reduce((sum, { fees }) => sum + Number(fees), 0),
      },
    });
  });

  app.post(`${base}/create/`, mayReport, (c) => {
    const body = c.get('body');
    const member = found(club.data(seedMembers).get(number(body.club_member_id) ?? 0), 'member');
    const dependant = member.dependents.find(({ id }) => id === number(body.dependent_id));
    const type = violationTypes.get(number(body.complaint_type_id) ?? 0);
    const fees = text(body.extra_fees);
    check({
      complaint_type_id: !type && blank,
      severity_level: !severities.includes(text(body.severity_level)) && blank,
      description: !text(body.description) && blank,
      dependent_id: body.complaint_about === 'dependent' && !dependant && blank,
      extra_fees: fees && !(Number(fees) >= 0) && 'Enter a number above 0.',
    });
    const { id } = insert<Violation>(violations(), {
      member: member.id,
      dependant: dependant?.id ?? null,
      type: type?.id ?? 0,
      severity: text(body.severity_level),
      description: text(body.description),
      status: 'open',
      created: club.now().toISOString(),
      resolution: '',
      dismissal: '',
      fees,
    });
    return c.json({ id }, 201);
  });

  app.put(`${base}/:id/resolve/`, maySettle, (c) => {
    const resolution = text(c.get('body').resolution_notes);
    check({ resolution_notes: !resolution && blank });
    Object.assign(violationOf(c), { status: 'resolved', resolution });
    return c.json({});
  });

  app.put(`${base}/:id/dismiss/`, maySettle, (c) => {
    Object.assign(violationOf(c), { status: 'dismissed', dismissal: text(c.get('body').dismiss_notes) });
    return c.json({});
  });

  app.delete(`${base}/:id/delete/`, maySettle, (c) => {
    violations().delete(violationOf(c).id);
    return c.json({});
  });
}
