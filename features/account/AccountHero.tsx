import type { AccountProfile } from '@/core/account/records';
import { useTranslation } from '@/i18n/useTranslation';
import { PersonHero, Pill } from '@/shell/uiKit';
import { useRoleName } from '@/shell/useRoleName';
import { colors } from '@/theme';

import { OwnPhoto } from './OwnPhoto';
import { StatusPill } from './StatusPill';
import type { useOwnPhoto } from './useOwnPhoto';

interface Props {
  profile: AccountProfile | undefined;
  isLoading: boolean;
  photo: ReturnType<typeof useOwnPhoto>;
  /** The profile is being saved. */
  busy: boolean;
}

export function AccountHero({ profile, isLoading, photo, busy }: Props) {
  const { t } = useTranslation();
  const name = profile?.name ?? '';
  const role = useRoleName(profile?.role ?? '');
  return (
    <PersonHero
      name={name}
      photo={<OwnPhoto name={name} photo={photo} busy={busy} />}
      loading={isLoading}
      pills={
        <>
          {role !== '' && (
            <Pill icon="shield" label={role.toUpperCase()} color={colors.onGold} background={colors.gold} />
          )}
          {profile && <StatusPill active={profile.status === 'Active'} ended={colors.orange} />}
          {photo.waiting && (
            <Pill
              icon="schedule"
              label={t('account.photoPending')}
              color={colors.accentInk}
              background={colors.tintGold}
            />
          )}
        </>
      }
    />
  );
}
