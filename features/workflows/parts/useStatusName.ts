import { useTranslation } from '@/i18n/useTranslation';

import { STATES } from './states';

/** The server names what became of a request in English. */
export function useStatusName(status: string): string {
  const { t } = useTranslation();
  const known = STATES.find(({ key }) => key === status.toLowerCase());
  return known ? t(`workflows.${known.key}`) : status;
}
