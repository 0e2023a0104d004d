import { apiClient, LONG_WORK } from '@/core/server/api';
import { downloadAndShare } from '@/core/server/download';
import { pickString, unwrap } from '@/core/server/readers';
import { queryString } from '@/data/shared/queryString';
import { translator } from '@/i18n/translator';

import { SHEET, sheetParams } from './calls';
import type { AttendanceSheetFilter } from './records/sheet';

export type SheetFormat = 'excel' | 'pdf' | 'both';

const FILES = {
  excel: [['file_url', 'file_url_excel']],
  pdf: [['file_url', 'file_url_pdf']],
  both: [['file_url_excel'], ['file_url_pdf']],
};

/** The server writes the files; they are handed to the user one after the other. */
export async function exportAttendanceSheet(filter: AttendanceSheetFilter, format: SheetFormat) {
  const params = { ...sheetParams(filter), is_export: true, export_format: format };
  const answer = unwrap(await apiClient(SHEET + queryString(params), { timeout: LONG_WORK }));
  const files = FILES[format].map((keys) => pickString(answer, keys)).filter(Boolean);
  if (files.length === 0) throw new Error(translator.t('attendanceTabs.noFile'));
  for (const file of files)
    await downloadAndShare(file, { dialogTitle: translator.t('attendanceTabs.fileTitle') });
}
