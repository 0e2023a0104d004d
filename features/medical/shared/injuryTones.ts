import type { Translate } from '@/i18n/translator';
import type { Tone } from '@/shell/uiKit';

/** The server's names are the only code that a severity and a status have: those it is known to have are translated. */
export const severityName = (severity: string, t: Translate): string => t.code('medical.levels', severity);
export const injuryStatusName = (status: string, t: Translate): string =>
  t.code('dashboard.injuryStage', status);

export function severityTone(severity: string): Tone {
  if (/critical|high|severe/i.test(severity)) return 'negative';
  return /medium|moderate/i.test(severity) ? 'warning' : 'positive';
}

const STATUS_TONES: Record<string, Tone> = {
  Critical: 'negative',
  'Physical Therapy': 'info',
  'Rest Period': 'positive',
};

export const injuryStatusTone = (status: string): Tone => STATUS_TONES[status] ?? 'warning';
