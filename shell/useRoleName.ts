import { personaFromLayout } from '@/core/access/personas';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';

/** The roles that every club has are named in the user's language, others as the club calls them. */
export function roleName(role: string, t: Translate): string {
  const persona = personaFromLayout(role);
  return persona ? t(`dashboard.personas.${persona}.title`) : role;
}

export function useRoleName(role: string): string {
  const { t } = useTranslation();
  return roleName(role, t);
}
