import type { JsonRecord } from '@/core/server/readers';

/** What holds other values. */
export type Nest = JsonRecord | unknown[];

export const isNest = (value: unknown): value is Nest => typeof value === 'object' && value !== null;
export const isRecord = (value: unknown): value is JsonRecord => isNest(value) && !Array.isArray(value);

const FIXED_LABELS: Partial<Record<string, string>> = {
  emirates_id: 'National ID',
  emirates_id_expiry: 'National ID Expiry',
  emirates_expiry: 'National ID Expiry',
  uae_id: 'National ID',
  uae_id_expiry: 'National ID Expiry',
  national_id: 'National ID',
  national_id_expiry: 'National ID Expiry',
};

const ACRONYMS: Partial<Record<string, string>> = {
  id: 'ID',
  url: 'URL',
  nid: 'National ID',
  dob: 'DOB',
  kpi: 'KPI',
  kpis: 'KPIs',
  bmi: 'BMI',
  gps: 'GPS',
  uuid: 'ID',
  api: 'API',
  sms: 'SMS',
  ip: 'IP',
};

/** "date_of_birth" and "dateOfBirth" are "Date Of Birth". */
export function humanize(key: string): string {
  const words = key
    .replace(/([a-z0-9])([A-Z])/g, '$1 $2')
    .replace(/[_-]+/g, ' ')
    .trim()
    .split(/\s+/);
  const written = words.map(
    (word) => ACRONYMS[word.toLowerCase()] ?? word.charAt(0).toUpperCase() + word.slice(1),
  );
  return FIXED_LABELS[key.toLowerCase()] ?? written.join(' ');
}

const IMAGE = /^(https?:\/)?\/(?!\/)\S+\.(png|jpe?g|gif|webp|svg|bmp)([?#]|$)/i;
const IMAGE_KEY = /(icon|image|img|photo|avatar|picture|logo|thumbnail)(_url)?$/i;

export const isImage = (value: unknown): value is string => typeof value === 'string' && IMAGE.test(value);
export const isLink = (value: unknown): value is string =>
  typeof value === 'string' && /^https?:\/\/\S+$/i.test(value) && !isImage(value);

const TITLE_KEYS = [
  'name',
  'title',
  'full_name',
  'label',
  'type',
  'plan_name',
  'document_name',
  'sponsor_name',
];

export const scalarText = (value: unknown): string => String(value ?? '');

type Member<Value = unknown> = [key: string, value: Value];

/** What a record shows at its head, and under it. */
export interface Parts {
  title: string;
  image: string;
  fields: Member[];
  nested: Member<Nest>[];
}

export function partsOf(record: JsonRecord, titled: boolean): Parts {
  const titleKey = titled && TITLE_KEYS.find((key) => typeof record[key] === 'string' && record[key] !== '');
  const members = Object.entries(record).filter(([key]) => key !== titleKey);
  const picture = members.find(
    ([key, value]) => typeof value === 'string' && value !== '' && (isImage(value) || IMAGE_KEY.test(key)),
  );
  const isBare = (value: unknown) => isRecord(value) && Object.keys(value).length === 0;
  return {
    title: titleKey ? String(record[titleKey]) : '',
    image: picture ? String(picture[1]) : '',
    fields: members.filter((member) => member !== picture && !isNest(member[1])),
    nested: members.filter((member): member is Member<Nest> => isNest(member[1]) && !isBare(member[1])),
  };
}
