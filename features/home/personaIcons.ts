import type { Persona } from '@/core/access/personas';
import type { IconName } from '@/shell/uiKit';

/** What stands over each dashboard. */
export const PERSONA_ICONS: Record<Persona, IconName> = {
  admin: 'admin_panel_settings',
  coach: 'sports',
  supervisor: 'supervisor_account',
  parent: 'escalator_warning',
  player: 'directions_run',
  moderator: 'verified_user',
  physiotherapist: 'medical_services',
};
