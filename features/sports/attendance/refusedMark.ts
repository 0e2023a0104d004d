/*
 * Shows a failed update as an alert; it uses the translator directly, so it needs no component
 * around it.
 */
import { translator } from '@/i18n/translator';
import { tellOnce } from '@/ui/alerts/tellOnce';
import { apiErrorText } from '@/ui/state/apiErrorText';

/** Says that a mark went back. */
export function tellRefusedMark(failure: unknown): void {
  const { t } = translator;
  tellOnce(t('errors.updateFailedTitle'), apiErrorText(failure, t));
}
