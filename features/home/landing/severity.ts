import { colors } from '@/theme';

/** The colours of an alert, by the word that the server gives it. */
export function severityColors(severity: string): { background: string; color: string } {
  switch (severity) {
    case 'critical':
      return { background: colors.tintRed, color: colors.red };
    case 'warning':
      return { background: colors.tintOrange, color: colors.orange };
    default:
      return { background: colors.tintBlue, color: colors.blueDeep };
  }
}
