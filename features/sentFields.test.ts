import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import names from '@/i18n/en/fields.json';

/** Nobody types these, so none of them is ever refused. */
const UNTYPED = ['request_id', 'all_sports_selected', 'is_required', 'require_signature', 'field_data'];
const SENT = /^\s+(?:form\.append\(')?([a-z]+(?:_[a-z]+)+)(?:'|:)/gm;

/** The server refuses a field by the name that it stores it under, which means nothing to the user. */
test.each(['crm', 'members', 'workflows'])('each field that %s sends has a name', (area) => {
  const files = readdirSync(join(__dirname, area), { recursive: true, encoding: 'utf8' });
  const sent = files
    .filter((file) => /(calls|save|hooks|workflow|[a-z]Form)\.ts$/.test(file))
    .flatMap((file) => [...readFileSync(join(__dirname, area, file), 'utf8').matchAll(SENT)])
    .map(([, field = '']) => field);
  expect(sent).not.toEqual([]);
  const named = (field: string) =>
    [field, field.replace(/_ids?$/, '')].some((name) => `fields.${name}` in names);
  expect(sent.filter((field) => !named(field) && !UNTYPED.includes(field))).toEqual([]);
});
