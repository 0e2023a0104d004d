import { apiClient } from '@/core/server/api';
import { appendFile } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';
import { path } from '@/core/server/path';
import { asRecord, extractList, pickNumber, unwrap } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { readPage } from '@/data/shared/pages';
import type { PageResult } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';
import type { QueryParams } from '@/data/shared/queryString';
import type { RowId } from '@/data/shared/rows';

import { readOptions } from './readers';
import type { Saved } from './sent';

export const CRM_PAGE_SIZE = 20;
const LAST_PAGE = 50;

/** The server's figures for a list, by all names that they may have. */
export type CrmStats = Readonly<Record<string, number>>;

export interface CrmPage<Row> extends PageResult<Row> {
  stats: CrmStats;
}

/** Where a desk's records come from. */
export interface Source<Row> {
  path: string;
  /** Where the rows stand in the answer. */
  keys: Keys;
  toRow: (row: unknown, position: number) => Row;
}

export async function getCrmPage<Row>(
  { path: list, ...form }: Source<Row>,
  filters: QueryParams,
  page = 1,
  signal?: AbortSignal,
): Promise<CrmPage<Row>> {
  const query = queryString({ page, page_size: CRM_PAGE_SIZE, ...filters });
  const answer = await apiClient(list + query, { signal });
  return { ...readPage(answer, page, { ...form, lastPage: LAST_PAGE }), stats: readStatistics(answer) };
}

export async function getCrmList<Row>(source: Source<Row>, filters: QueryParams = {}): Promise<Row[]> {
  return extractList(await apiClient(source.path + queryString(filters)), source.keys).map(source.toRow);
}

/** What a form offers to choose from. */
export async function getCrmOptions(address: string, keys: Keys): Promise<NamedOption[]> {
  const names = ['category_name', 'type_name', 'skill_name'];
  return readOptions(extractList(await apiClient(address), keys), names);
}

/** The address of one record, for reading and writing it. */
export const recordAt = (source: Pick<Source<unknown>, 'path'>, id: string): string =>
  source.path + path`${id}/`;

/** One record, as it is stored now. It is written back where it was asked for, whatever the answer calls it. */
export async function getCrmRecord<Row extends RowId>(source: Source<Row>, id: string): Promise<Row> {
  return { ...source.toRow(unwrap(await apiClient(recordAt(source, id))), 0), id, noId: undefined };
}

type Method = 'POST' | 'PATCH' | 'DELETE';

export async function sendCrm(
  address: string,
  method: Method,
  body?: object,
  addsRecord = method === 'POST',
): Promise<void> {
  await apiClient(address, { method, addsRecord, body: body && JSON.stringify(body) });
}

export const saveCrm = (source: Pick<Source<unknown>, 'path'>, { id, fields }: Saved): Promise<void> =>
  id ? sendCrm(recordAt(source, id), 'PATCH', fields) : sendCrm(source.path, 'POST', fields);

/** A form can't say that a text is empty, so what may be emptied travels by `sendCrm`. */
export async function sendCrmForm(
  address: string,
  method: Method,
  fields: Readonly<Record<string, string | null | undefined>>,
  files: Readonly<Record<string, PickedFile | null>>,
): Promise<void> {
  const body = new FormData();
  for (const [name, text] of Object.entries(fields)) if (text) body.append(name, text);
  for (const [name, file] of Object.entries(files)) appendFile(body, name, file);
  await apiClient(address, { method, addsRecord: method === 'POST', body });
}

/** Figures stand beside each other or in groups; one from a group counts under its own name too, if that is free. */
export function readStatistics(answer: unknown): CrmStats {
  const block = asRecord(asRecord(unwrap(answer))?.statistics) ?? asRecord(asRecord(answer)?.statistics);
  const stats: Record<string, number> = {};
  for (const [name, value] of Object.entries(block ?? {})) {
    const group = asRecord(value);
    if (!group) Object.assign(stats, figure(name, value));
    for (const [inner, one] of Object.entries(group ?? {})) {
      Object.assign(stats, figure(`${name}.${inner}`, one), inner in stats ? {} : figure(inner, one));
    }
  }
  return stats;
}

function figure(name: string, value: unknown): CrmStats {
  const read = pickNumber({ value }, ['value'], NaN);
  return Number.isNaN(read) ? {} : { [name]: read };
}

/** The first of the names that there is a figure for. */
export const stat = (stats: CrmStats, names: Keys): number => pickNumber(stats, names);
