import type { DayStatus, DoseStatus, MedicationDose } from '@/data/medication/doses';
import type { Translate } from '@/i18n/translator';
import type { IconName, Tone } from '@/shell/uiKit';
import { colors } from '@/theme';

/** How a day of the calendar is drawn, by how it went. */
export function dayTone(status: DayStatus) {
  switch (status) {
    case 'completed':
      return { background: colors.tintGreen, color: colors.greenDeep, border: colors.green };
    case 'partial':
      return { background: colors.tintGold, color: colors.accentInk, border: colors.gold };
    case 'missed':
      return { background: colors.tintRed, color: colors.red, border: colors.red };
    case 'pending':
      return { background: colors.tintNavy, color: colors.brandInk, border: colors.borderStrong };
    default:
      return { background: colors.canvasAlt, color: colors.muted, border: colors.borderSoft };
  }
}

export const DOSE_LOOKS = {
  taken: { icon: 'check_circle', tone: 'positive' },
  missed: { icon: 'cancel', tone: 'negative' },
  pending: { icon: 'schedule', tone: 'warning' },
} as const satisfies Record<DoseStatus, { icon: IconName; tone: Tone }>;

/** "08:00:00" is 08:00. */
export function doseTimeLabel(time: string): string {
  const [hours, minutes] = time.split(':');
  return hours && minutes ? `${hours}:${minutes}` : time;
}

/** "2 tablets": the unit in the user's language where the app knows it. */
export function quantityText(
  { dosageQuantity, dosageUnit }: Pick<MedicationDose, 'dosageQuantity' | 'dosageUnit'>,
  t: Translate,
): string {
  if (dosageQuantity === 0) return '';
  return `${dosageQuantity} ${unitWord(dosageUnit, t)}`.trim();
}

export const unitWord = (unit: string, t: Translate): string => unit && t.code('prescription.unit', unit);
export const frequencyWord = (frequency: string, t: Translate): string =>
  frequency && t.code('prescription.frequency', frequency);
