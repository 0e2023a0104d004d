import { localised } from '@/i18n/localised';
import type { IconName, Tone } from '@/shell/uiKit';

import type { AlertStatus, RuleCategory, Severity } from './values';

export const SEVERITY_TONES: Record<Severity, Tone> = { high: 'negative', medium: 'warning', low: 'info' };

export const CATEGORY_ICONS: Record<RuleCategory, IconName> = {
  score: 'grade',
  attendance: 'event_available',
  training_frequency: 'fitness_center',
  fairness: 'balance',
  other: 'help_outline',
};

export const STATUS_LOOKS: Record<AlertStatus, { icon: IconName; tone: Tone }> = {
  open: { icon: 'error_outline', tone: 'warning' },
  ignored: { icon: 'visibility_off', tone: 'neutral' },
  resolved: { icon: 'check_circle', tone: 'positive' },
  escalated: { icon: 'priority_high', tone: 'negative' },
  dismissed: { icon: 'cancel', tone: 'neutral' },
};

/** Rules have a name in each language, of which one may be empty. */
export const ruleName = ({ nameEn, nameAr }: { nameEn: string; nameAr: string }): string =>
  localised(nameEn, nameAr) || '—';
