import { useTranslation } from '@/i18n/useTranslation';
import { PersonHero, Pill, TonePill } from '@/shell/uiKit';
import { useRoleName } from '@/shell/useRoleName';
import { colors } from '@/theme';

import type { PersonaDetails } from './records';

export function StaffHero({ profile: { name, photoUrl, role, isActive } }: { profile: PersonaDetails }) {
  const { t } = useTranslation();
  const roleName = useRoleName(role);
  return (
    <PersonHero
      name={name}
      photoUrl={photoUrl}
      pills={
        <>
          {roleName !== '' && (
            <Pill icon="badge" label={roleName} color={colors.onBrandMuted} background={colors.brandFill} />
          )}
          <TonePill
            dot
            tone={isActive ? 'positive' : 'negative'}
            label={t(isActive ? 'common.active' : 'common.inactive')}
          />
        </>
      }
    />
  );
}
