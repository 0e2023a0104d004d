import { personaFromLayout } from '@/core/personas';
import { useTranslation } from '@/i18n/useTranslation';

/** The roles that every club has are named in the user's language, others as the club calls them. */
export function useRoleName(role: string): string {
  const { t } = useTranslation();
  const persona = personaFromLayout(role);
  return persona ? t(`dashboard.personas.${persona}.title`) : role;
}
