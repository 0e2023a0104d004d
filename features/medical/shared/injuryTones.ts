import type { Tone } from '@/ui/sheet/tones';

/** The server's names are the only code that a severity has. */
export function severityTone(severity: string): Tone {
  if (/critical|high/i.test(severity)) return 'negative';
  return /medium|moderate/i.test(severity) ? 'warning' : 'positive';
}

const STATUS_TONES: Record<string, Tone> = {
  Critical: 'negative',
  'Physical Therapy': 'info',
  'Rest Period': 'positive',
};

export const injuryStatusTone = (status: string): Tone => STATUS_TONES[status] ?? 'warning';
