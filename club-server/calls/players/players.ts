import { namedAll } from '../../answers';
import type { Club } from '../../club';
import { isDate } from '../../dates';
import { countryName, flag, number, secret, text } from '../../fields';
import { sentFile } from '../../files';
import { blank, check, found, needs, refuse, type ClubApp } from '../../http';
import { removePerson } from '../../removal';
import { achievementsOf } from '../../seed/documents';
import { bloodTypeOf } from '../../seed/medication';
import { fullName, seedPeople, type Person } from '../../seed/people';
import { performanceOf } from '../../seed/performance';
import { roleId } from '../../seed/roles';
import { seedSports, seedTeams } from '../../seed/sports';
import { shownOne } from '../../words';
import { keepDocument } from '../club/documents';
import { addPerson, holderOf, known, openPerson, playerWith, starCategories } from '../people/people';

type Fields = Record<string, unknown>;

/** Those fields of a player that the form has sent; the others stay as they are. */
async function readPlayer(club: Club, body: Fields, old: Person | null): Promise<Partial<Person>> {
  const name = text(body.name);
  const phone = text(body.phone);
  const twin = phone && [...club.data(seedPeople).values()].find(({ mobile }) => mobile === phone);
  check({
    name: (!old || 'name' in body) && !name && blank,
    dob: (!old || 'dob' in body) && !isDate(text(body.dob)) && 'Enter a valid date.',
    phone: twin && twin !== old && 'This phone number belongs to another account.',
  });

  const [firstName = '', ...others] = name.split(/\s+/);
  const sent: [key: keyof Person, field: string, value: () => unknown][] = [
    ['firstName', 'name', () => firstName],
    ['lastName', 'name', () => others.join(' ')],
    ['birthday', 'dob', () => text(body.dob)],
    ['gender', 'gender', () => (body.gender === 'F' ? 'F' : 'M')],
    ['mobile', 'phone', () => phone],
    ['email', 'email', () => text(body.email)],
    ['height', 'height', () => number(body.height)],
    ['weight', 'weight', () => number(body.weight)],
    ['nationality', 'nationality', () => countryName(body.nationality)],
    ['nationalId', 'national_id', () => text(body.national_id)],
    ['nationalIdExpiry', 'national_id_expiry', () => text(body.national_id_expiry)],
    ['passportNumber', 'passport_number', () => text(body.passport_number)],
    ['passportExpiry', 'passport_expiry', () => text(body.passport_expiry)],
    ['biography', 'profile', () => (body.profile === 'null' ? '' : text(body.profile))],
    ['sports', 'sports', () => known(club.data(seedSports), body.sports)],
    ['teams', 'teams', () => known(club.data(seedTeams), body.teams)],
    ['parent', 'parent', () => holderOf(club, body.parent)?.id ?? null],
    ['membershipId', 'membership_id', () => text(body.membership_id)],
    ['active', 'is_active', () => flag(body.is_active)],
    ['starred', 'is_starred', () => flag(body.is_starred)],
    ['starCategory', 'star_category', () => number(body.star_category)],
  ];
  const fields = sent.filter(([, field]) => field in body).map(([key, , value]) => [key, value()]);
  // A player who is no member of the club has no number there.
  if ('is_club_member' in body && !flag(body.is_club_member)) fields.push(['membershipId', '']);
  if ('icon' in body) fields.push(['photo', await sentFile(club, body.icon, old?.photo ?? null)]);
  return Object.fromEntries(fields);
}

export function playerCalls(app: ClubApp, club: Club) {
  const playerOf = (id: unknown) => found(playerWith(club, id), 'player');
  const sportsOf = (player: Person) => namedAll(club.data(seedSports), player.sports);
  const filesOf = (value: unknown) => [value].flat().filter((file) => file instanceof File);

  app.get('/stakeholders_dashboard/player-profile/', (c) => {
    const player = openPerson(c, club, c.req.query('player_id'), 'player');
    return c.json({
      personal_information: {
        id: player.id,
        name: fullName(player),
        phone: player.mobile,
        date_of_birth: player.birthday,
        gender: player.gender === 'F' ? 'Female' : 'Male',
        nationality: player.nationality,
        height: player.height,
        weight: player.weight,
        status: player.active ? 'Active' : 'Inactive',
        is_starred: player.starred,
        star_category: shownOne(c, starCategories, player.starCategory)?.name,
        icon_url: player.photo,
        biography: player.biography,
      },
      sports: sportsOf(player),
      teams: player.teams.flatMap((id) => {
        const team = club.data(seedTeams).get(id);
        const sport = team && club.data(seedSports).get(team.sport)?.name;
        return team ? [{ id, name: team.name, sport, percentage: performanceOf(club)(player) ?? 0 }] : [];
      }),
      bio_data: achievementsOf(club, player),
    });
  });

  app.get('/user-generals/player-info/:id/', (c) => {
    const player = openPerson(c, club, c.req.param('id'), 'player');
    const parent = player.parent ? club.data(seedPeople).get(player.parent) : undefined;
    return c.json({
      id: String(player.id),
      name: fullName(player),
      icon_url: player.photo ?? '',
      dob: player.birthday,
      gender: player.gender,
      height: String(player.height ?? ''),
      weight: String(player.weight ?? ''),
      profile: player.biography,
      phone: player.mobile,
      parent: parent ? { id: parent.account, name: fullName(parent) } : null,
      sports: sportsOf(player),
      team: player.teams.flatMap((id) => {
        const team = club.data(seedTeams).get(id);
        return team ? [{ id, name: team.name, sport: { id: team.sport } }] : [];
      }),
      nationality: player.nationality,
      email: player.email,
      is_club_member: player.membershipId !== '',
      membership_id: player.membershipId,
      national_id: player.nationalId,
      national_id_expiry: player.nationalIdExpiry,
      passport_number: player.passportNumber,
      passport_expiry: player.passportExpiry,
      related_fields: [{ key: 'blood_type', label: 'Blood type', value: bloodTypeOf(club, player.id) }],
    });
  });

  app.post('/club-manager/add-player/', needs('Add Player', 'Add User'), async (c) => {
    const body = c.get('body');
    const fields = await readPlayer(club, body, null);
    const account = flag(body.is_auth_user);
    // Without a password the player chooses one when activating the account.
    const password = account ? secret(body.password) : null;
    const player = addPerson(club, { role: roleId('Player'), ...fields, password }, account);
    const refused = [];
    for (const file of filesOf(body.documents)) {
      const error = await keepDocument(club, player.id, file);
      if (error) refused.push({ file: file.name, error });
    }
    return c.json({ id: player.id, document_upload_errors: refused }, 201);
  });

  app.patch('/user-generals/update-player/:id/', async (c) => {
    const player = playerOf(c.req.param('id'));
    const body = c.get('body');
    const right = 'is_active' in body ? 'Deactivate player' : 'Edit Player';
    if (!c.get('may')(right)) refuse(403, 'You may not change this player.');
    Object.assign(player, await readPlayer(club, body, player));
    for (const file of filesOf(body.documents)) await keepDocument(club, player.id, file);
    return c.json({ message: 'The player is updated.' });
  });

  app.delete('/club-manager/users/:id/delete/', needs('Delete Player', 'User Management'), (c) => {
    removePerson(club, playerOf(c.req.param('id')).id);
    return c.json({ message: 'The player is deleted.' });
  });
}
