import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import names from '@/i18n/en/fields.json';

/** Nobody types these, so none of them is ever refused. */
const UNTYPED = [
  'request_id field_data medication_data document_url kpi_metric_ids player_kpi_metric_id meal_index',
  'all_sports_selected require_signature include_recovery_sessions add_to_team_calendar confirm_remove_stats',
  // They narrow a list.
  'on_date achievement_category min_points max_points get_top_three star_categories sort_by page_size',
].flatMap((names) => names.split(' '));
const SENT = /^\s+(?:form\.append\(')?(?!is_)([a-z]+(?:_[a-z]+)+)(?:'|:)(?!.*\bfilters?\b)/gm;

/** The server refuses a field by the name that it stores it under, which means nothing to the user. */
test.each(['features', 'data'])('each field that %s/ sends has a name', (room) => {
  const folder = join(__dirname, '..', room);
  const sent = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(calls|save|hooks|workflow|score|inputs|[a-z]Form|[a-z]Fields)\.ts$/.test(file))
    .flatMap((file) => [...readFileSync(join(folder, file), 'utf8').matchAll(SENT)])
    .map(([, field = '']) => field);
  expect(sent).not.toEqual([]);
  const named = (field: string) =>
    [field, field.replace(/_ids?$/, '')].some((name) => `fields.${name}` in names);
  expect(sent.filter((field) => !named(field) && !UNTYPED.includes(field))).toEqual([]);
});
