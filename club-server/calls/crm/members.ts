/*
 * Lists, creates and changes club members for the front office. The status shown is not the stored
 * field but what standingOf works out, and the filter and the counts use the same result. On the
 * way in, read splits the one status sent into status and standing, takes a new image if there is
 * one and checks the membership number before the caller stores anything.
 */
import { page } from '../../answers';
import type { Club } from '../../club';
import { text } from '../../fields';
import { sentFile } from '../../files';
import { blank, check, found, needs, type ClubApp, type ClubContext } from '../../http';
import { finds } from '../../search';
import { seedMembers, standingOf, type Member } from '../../seed/members';
import { insert } from '../../table';
import { blankMember } from '../people/members';

/**
 * Both write and read go through this list, so a field added here is shown and can be changed at
 * once.
 */
const texts = [
  'full_name',
  'email',
  'phone_number',
  'membership_number',
  'join_date',
  'renew_date',
  'membership_type',
  'notes',
] as const;

/** The club's members as its front office sees them. */
export function crmMemberCalls(app: ClubApp, club: Club) {
  const base = '/crm/members/';
  app.use(`${base}*`, needs('CRM', 'CRM-Members'));
  const write = (member: Member) => ({
    id: member.id,
    ...Object.fromEntries(texts.map((name) => [name, member[name]])),
    status: standingOf(club, member),
    image: member.image,
  });

  app.get(base, (c) => {
    const everybody = [...club.data(seedMembers).values()].reverse();
    // Counted over everybody before filtering, so the figures don't move with the search.
    const count = (status: string) =>
      everybody.filter((member) => standingOf(club, member) === status).length;
    const [status, search] = [c.req.query('status'), c.req.query('search')];
    const members = everybody.filter(
      (member) =>
        (!status || standingOf(club, member) === status) &&
        finds(search, member.full_name, member.email, member.phone_number, member.membership_number),
    );
    const by_status = Object.fromEntries(
      ['active', 'renewal', 'new', 'inactive'].map((code) => [code, count(code)]),
    );
    return page(c, 'members', members, write, { statistics: { total: everybody.length, by_status } });
  });

  const memberOf = (c: ClubContext) => found(club.data(seedMembers).get(Number(c.req.param('id'))), 'member');

  const read = async (body: Record<string, unknown>, old: Omit<Member, 'id'>) => {
    const member = { ...old, image: await sentFile(club, body.image, old.image) };
    // A field missing from the body keeps its old value, while an empty one that is sent replaces
    // it.
    for (const name of texts) if (name in body) member[name] = text(body[name]);
    const { status } = body;
    // Four codes come in, but this field keeps two: 'renewal' and 'new' are stored as 'active',
    // and standing holds the difference.
    if (status) member.status = status === 'inactive' ? 'inactive' : 'active';
    // Forms send new ones as "active" when nobody has chosen.
    if (status === 'renewal' || status === 'new' || (status === 'active' && 'id' in old))
      member.standing = status;
    const number = member.membership_number;
    // Members without a number are not compared, so several may have none.
    const twin = [...club.data(seedMembers).values()].find(
      (one) => number && one.membership_number === number,
    );
    // The twin may be the member being changed, hence the look at the id. A new member has no id
    // yet, so there a twin with the same number is an error.
    check({
      full_name: !member.full_name && blank,
      membership_number: twin && twin.id !== (old as Member).id && 'Another member has this number.',
    });
    return member;
  };

  app.post(`${base}create/`, async (c) =>
    c.json(write(insert(club.data(seedMembers), await read(c.get('body'), blankMember))), 201),
  );
  app.get(`${base}:id/`, (c) => c.json(write(memberOf(c))));
  app.patch(`${base}:id/`, async (c) => {
    const member = memberOf(c);
    // The image may have to be stored first, so read is awaited before the member is touched.
    return c.json(write(Object.assign(member, await read(c.get('body'), member))));
  });
}
