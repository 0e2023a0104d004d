import { namedAll, page } from '../../answers';
import type { Club } from '../../club';
import { flag, number, numbers, records, text } from '../../fields';
import { blank, check, found, needs, type ClubApp, type ClubContext } from '../../http';
import { finds } from '../../search';
import { seedPeople } from '../../seed/people';
import {
  nameOf,
  qrCategories,
  seedQrTaps,
  seedScans,
  teamOf,
  type QrTap,
  type TapField,
} from '../../seed/qrTaps';
import { seedSports } from '../../seed/sports';
import { insert, remove } from '../../table';
import { shown } from '../../words';
import { known } from '../people/people';

export function qrTapCalls(app: ClubApp, club: Club) {
  const taps = () => club.data(seedQrTaps);
  const scans = () => [...club.data(seedScans).values()];
  const categories = (c: ClubContext) =>
    qrCategories.map((one) => ({ ...one, display_name: shown(c, one.display_name) }));
  const categoryOf = (c: ClubContext, tap: QrTap | undefined) =>
    categories(c).find(({ id }) => id === tap?.category)?.display_name ?? '';
  const tapOf = (c: ClubContext) => found(taps().get(Number(c.req.param('id'))), 'QR tap');

  app.use('/qr_code/*', needs('QR'));

  app.get('/qr_code/categories/', (c) => c.json({ results: categories(c) }));

  app.get('/qr_code/overview/', (c) => {
    const all = [...taps().values()];
    const count = (name: string) =>
      scans().filter(({ tap }) => categoryOf(c, taps().get(tap)) === name).length;
    return c.json({
      total_qr_tabs: { total: all.length, active: all.filter(({ is_active }) => is_active).length },
      total_scans: { total: scans().length },
      scans_by_category: categories(c).map(({ display_name }) => ({
        category: display_name,
        count: count(display_name),
      })),
      recent_scan_activity: scans()
        .slice(0, 10)
        .map(({ id, player, created_at, tap }) => ({
          id,
          user_name: nameOf(club, player),
          user_role: 'Player',
          date_time: created_at,
          qr_tab: taps().get(tap)?.title ?? '',
        })),
    });
  });

  app.get('/qr_code/admin/list/', (c) => {
    const asked = text(c.req.query('search'));
    const active = text(c.req.query('is_active'));
    const rows = [...taps().values()]
      .filter(({ title, is_active }) => finds(asked, title) && (!active || flag(active) === is_active))
      .reverse();
    return page(
      c,
      'results',
      rows,
      (tap) => ({
        id: tap.id,
        title: tap.title,
        category: { name: categoryOf(c, tap) },
        sports: namedAll(club.data(seedSports), tap.sports),
        field_count: tap.fields.length,
        scan_count: scans().filter((scan) => scan.tap === tap.id).length,
        is_active: tap.is_active,
        is_editable: tap.id !== 7,
        created_at: tap.created_at,
      }),
      { size: 10 },
    );
  });

  app.get('/qr_code/detail/:id/', (c) => {
    const tap = tapOf(c);
    return c.json({
      ...tap,
      category: categoryOf(c, tap),
      sports: namedAll(club.data(seedSports), tap.sports),
      allowed_users: known(club.data(seedPeople), tap.allowed_users),
      allowed_players: known(club.data(seedPeople), tap.allowed_players),
    });
  });

  app.get('/qr_code/scan/detail/:id/', (c) => {
    const scan = found(club.data(seedScans).get(Number(c.req.param('id'))), 'scan');
    const tap = taps().get(scan.tap);
    return c.json({
      id: scan.id,
      qr_flow_title: tap?.title ?? '',
      qr_flow_category: categoryOf(c, tap),
      player_name: nameOf(club, scan.player),
      scanned_by_name: nameOf(club, scan.scanned_by),
      team_name: teamOf(club, scan.player),
      created_at: scan.created_at,
      field_values: scan.field_values,
    });
  });

  const sent = (body: Record<string, unknown>, before?: QrTap) => {
    check({ title: !text(body.title) && blank });
    return {
      title: text(body.title),
      category: number(body.category ?? before?.category),
      sports: numbers(body.sport),
      allowed_users: numbers(body.allowed_users),
      allowed_players: numbers(body.allowed_players),
      max_players_to_scan: number(body.max_players_to_scan) ?? 0,
      is_active: flag(body.is_active),
      enable_multiple_scans: flag(body.enable_multiple_scans),
      fields: records(
        body.fields,
        'field_label',
        'field_type',
        'is_required',
        'options',
        'scan_type',
        'is_pre_scan',
      ).map((field, place) => ({ ...(field as TapField), id: place + 1 })),
    };
  };

  app.post('/qr_code/create/', needs('QR - Add', 'QR'), (c) => {
    insert<QrTap>(taps(), { ...sent(c.get('body')), created_at: club.now().toISOString() });
    return c.json({});
  });
  app.put('/qr_code/update/:id/', (c) => {
    const body = c.get('body');
    const tap = tapOf(c);
    // The switch sends nothing but itself.
    Object.assign(tap, 'title' in body ? sent(body, tap) : { is_active: flag(body.is_active) });
    return c.json({});
  });
  app.delete('/qr_code/delete/:id/', (c) => {
    const { id } = tapOf(c);
    taps().delete(id);
    remove(club.data(seedScans), ({ tap }) => tap === id);
    return c.json({});
  });
}
