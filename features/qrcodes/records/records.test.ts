import { fromQrCodeForm, toQrCodeForm } from './form';
import { toQrOverview } from './overview';
import { toQrScan } from './scan';

const field = (label: string, type: string, isPre: boolean, options?: string[]) => ({
  field_label: label,
  field_type: type,
  is_required: isPre,
  options,
  scan_type: isPre ? 'pre_scan' : 'post_scan',
  is_pre_scan: isPre,
});

test('a tap that is saved untouched stays what it was, both its sports included', () => {
  const sent = {
    title: 'Gym entrance',
    category: 2,
    sport: [3, 7],
    allowed_users: [11],
    allowed_players: [201, 202],
    max_players_to_scan: 30,
    is_active: false,
    enable_multiple_scans: false,
    fields: [field('Shirt', 'dropdown', true, ['S', 'M']), field('Remarks', 'text_field', false)],
  };
  const { sport, ...rest } = sent;
  const answer = { data: { ...rest, category: 'Access', sports: sport.map((id) => ({ id })) }, message: '' };
  expect(fromQrCodeForm({ ...toQrCodeForm(answer), categoryId: '2' })).toEqual(sent);
});

test.each([
  [{ is_pre_scan: false, scan_type: 'pre_scan' }, 'post'],
  [{ phase: 'Post' }, 'post'],
  [{}, 'pre'],
])('a question marked %j comes %s the scan', (marks, side) => {
  const { preScanEnabled, postScanEnabled } = toQrCodeForm({ fields: [marks] });
  expect({ pre: preScanEnabled, post: postScanEnabled }).toEqual({
    pre: side === 'pre',
    post: side === 'post',
  });
});

test('answers are read in whatever form they were given', () => {
  const answers = [['Ball', { name: 'Bib' }], 12, false, 'https://club.example/note.pdf', null];
  const scan = toQrScan({ field_values: answers.map((value) => ({ value })) });
  expect(scan.preFields.map(({ value, values, isFile }) => (isFile ? 'file' : value || values))).toEqual([
    ['Ball', 'Bib'],
    '12',
    'false',
    'file',
    [],
  ]);
  expect(toQrOverview({ by_category: [{ count: 10 }, { count: 5 }] }).scansByCategory).toMatchObject([
    { pct: 100 },
    { pct: 50 },
  ]);
  const scans = [{ user_name: '', player_name: 'Mona' }];
  expect(toQrOverview({ scans }).recentActivity[0]?.name).toBe('Mona');
});
