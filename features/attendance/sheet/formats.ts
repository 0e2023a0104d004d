import type { SheetFormat } from '@/data/attendance/exportSheet';
import type { Translate } from '@/i18n/translator';

export const SHEET_FORMATS: readonly SheetFormat[] = ['excel', 'pdf', 'both'];

export const formatNames = (t: Translate): Record<SheetFormat, string> => ({
  excel: 'Excel',
  pdf: 'PDF',
  both: t('attendanceTabs.both'),
});
