import { page } from '../../answers';
import type { Club } from '../../club';
import { number, text } from '../../fields';
import { blank, check, found, needs, refuse, type ClubApp, type ClubContext } from '../../http';
import { finds } from '../../search';
import { seedMembers } from '../../seed/members';
import { fullName, seedPeople } from '../../seed/people';
import {
  seedTickets,
  ticketCategories,
  ticketPriorities,
  ticketStaff,
  ticketStatuses,
  type Ticket,
} from '../../seed/tickets';
import { insert } from '../../table';
import { shownAll, shownOne } from '../../words';

const priorityNames = ['urgent', 'high', 'medium', 'low'];

/** The front office's desk for what members ask. */
export function crmSupportCalls(app: ClubApp, club: Club) {
  const base = '/crm/support/';
  app.use(`${base}*`, needs('CRM', 'CRM-Support'));

  const write = (c: ClubContext, ticket: Ticket) => {
    const member = club.data(seedMembers).get(ticket.member ?? 0);
    const assignee = club.data(seedPeople).get(ticket.assigned_to ?? 0);
    return {
      ...ticket,
      reference: `T-${1000 + ticket.id}`,
      category: shownOne(c, ticketCategories, ticket.category)?.name,
      member: member?.full_name,
      assigned_to: assignee && fullName(assignee),
    };
  };

  app.get(base, (c) => {
    const everything = [...club.data(seedTickets).values()].reverse();
    const { status, search } = c.req.query();
    const category = number(c.req.query('category'));
    const priority = ticketPriorities[priorityNames.indexOf(c.req.query('priority') ?? '')];
    const tickets = everything.filter(
      (ticket) =>
        (!status || ticket.status === status) &&
        (!priority || ticket.priority === priority) &&
        (!category || ticket.category === category) &&
        finds(search, ticket.subject, ticket.description, write(c, ticket).member ?? ''),
    );
    const count = (state: string) => everything.filter((ticket) => ticket.status === state).length;
    const counts = Object.fromEntries(ticketStatuses.map((state) => [state, count(state)]));
    return page(c, 'tickets', tickets, (ticket) => write(c, ticket), {
      statistics: { total: everything.length, ...counts },
    });
  });

  app.get(`${base}categories/`, (c) => c.json({ categories: shownAll(c, ticketCategories) }));
  app.get(`${base}options/`, (c) =>
    c.json({
      priorities: ticketPriorities.map((id, index) => ({ id, name: priorityNames[index] })),
      statuses: ticketStatuses,
      assignees: ticketStaff(club).map((person) => ({ id: person.id, name: fullName(person) })),
    }),
  );

  const ticketOf = (c: ClubContext) => found(club.data(seedTickets).get(Number(c.req.param('id'))), 'ticket');

  const read = (body: Record<string, unknown>, old: Omit<Ticket, 'id'>) => {
    const ticket = { ...old };
    for (const name of ['subject', 'description'] as const) if (name in body) ticket[name] = text(body[name]);
    for (const name of ['category', 'assigned_to'] as const)
      if (name in body) ticket[name] = number(body[name]);
    ticket.priority = ticketPriorities.find((code) => code === body.priority) ?? ticket.priority;
    check({ subject: !ticket.subject && blank, description: !ticket.description && blank });
    return ticket;
  };

  app.post(base, (c) => {
    const fresh: Omit<Ticket, 'id'> = {
      subject: '',
      description: '',
      status: 'open',
      priority: 'P3',
      category: null,
      member: null,
      assigned_to: null,
      created_at: club.now().toISOString(),
      resolved_at: null,
      resolution_notes: '',
      rating: null,
    };
    return c.json(write(c, insert(club.data(seedTickets), read(c.get('body'), fresh))), 201);
  });
  app.get(`${base}:id/`, (c) => c.json(write(c, ticketOf(c))));
  app.patch(`${base}:id/`, (c) => {
    const ticket = ticketOf(c);
    return c.json(write(c, Object.assign(ticket, read(c.get('body'), ticket))));
  });

  app.post(`${base}:id/start-processing/`, (c) => {
    const ticket = ticketOf(c);
    if (ticket.status !== 'open') refuse(400, 'Somebody is dealing with this already.');
    return c.json(write(c, Object.assign(ticket, { status: 'in_progress', assigned_to: c.get('me').id })));
  });
  app.post(`${base}:id/resolve/`, (c) => {
    const [ticket, body] = [ticketOf(c), c.get('body')];
    if (ticket.status === 'resolved') refuse(400, 'Somebody is dealing with this already.');
    check({ resolution_notes: !text(body.resolution_notes) && blank });
    const change = {
      status: 'resolved',
      resolution_notes: text(body.resolution_notes),
      rating: number(body.rating),
      resolved_at: club.now().toISOString(),
    };
    return c.json(write(c, Object.assign(ticket, change)));
  });
}
