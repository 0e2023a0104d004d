import { apiClient, LONG_WORK } from '@/core/server/api';
import { downloadAndShare } from '@/core/server/download';
import { pickString, unwrap } from '@/core/server/readers';
import { translator } from '@/i18n/translator';

import { queryString } from './queryString';
import type { QueryParams } from './queryString';

/** Has the server write a list to a file, whole as it is filtered, and hands that to the user. */
export async function exportList(
  list: string,
  filters: QueryParams,
  title: string,
  name?: string,
): Promise<void> {
  const query = queryString({ ...filters, is_export: true });
  const url = pickString(unwrap(await apiClient(list + query, { timeout: LONG_WORK })), ['file_url']);
  if (!url) throw new Error(translator.t('failures.noExport'));
  await downloadAndShare(url, { name, dialogTitle: title });
}
