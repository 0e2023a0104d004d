import { useRevokeTrustedDevice, useTrustedDevices } from '@/data/users/trustedDevices';
import type { TrustedDevice } from '@/data/users/trustedDevices';
import { useTranslation } from '@/i18n/useTranslation';
import { longMoment } from '@/i18n/writtenMoment';
import { askFirst, Button, IconButton, IconChip, QueryBoundary } from '@/shell/uiKit';
import { colors } from '@/theme';

import { Line } from '../parts/Line';
import { NothingYet } from '../parts/NothingYet';
import { CardSection, ProfileCard } from '../parts/ProfileCard';

/** Where somebody chose to stay signed in, and how to end that. */
export function TrustedDevicesSection({ personaId }: { personaId: string }) {
  const { t } = useTranslation();
  const query = useTrustedDevices(personaId);
  const devices = query.data ?? [];
  const { mutateAsync: revoke, isPending } = useRevokeTrustedDevice(personaId);
  const askToRevokeAll = () =>
    askFirst({
      title: t('members.profile.revokeAllTitle'),
      message: t('members.profile.revokeAllBody', { count: devices.length }),
      act: () => revoke(undefined),
    });
  const nameOf = ({ label }: TrustedDevice) => label || t('members.profile.unknownDevice');
  const askToRevoke = (device: TrustedDevice) =>
    askFirst({
      title: t('members.profile.revokeDeviceTitle'),
      message: t('members.profile.revokeDeviceBody', { name: nameOf(device) }),
      act: () => revoke(device.id),
    });
  return (
    <ProfileCard
      icon="devices"
      title={t('members.profile.trustedDevices')}
      description={t('members.profile.trustedDevicesHint')}
      action={
        devices.length > 0 && (
          <Button
            pill
            look="danger"
            label={t('members.profile.revokeAll')}
            onPress={askToRevokeAll}
            disabled={isPending}
          />
        )
      }
    >
      <CardSection>
        <QueryBoundary
          compact
          query={query}
          loadingLabel={t('members.profile.loadingDevices')}
          empty={
            devices.length === 0 && (
              <NothingYet
                title={t('members.profile.noDevicesTitle')}
                hint={t('members.profile.noDevicesHint')}
              />
            )
          }
        >
          {devices.map((device, place) => (
            <Line
              key={device.noId ? `#${place}` : device.id}
              mark={<IconChip name="smartphone" color={colors.brandInk} background={colors.tintNeutral} />}
              title={nameOf(device)}
              detail={t('members.profile.lastUsed', {
                date: longMoment(device.lastUsed, t('form.comma')) || '—',
              })}
            >
              {!device.noId && (
                <IconButton
                  icon="logout"
                  label={t('members.profile.revokeDevice', { name: nameOf(device) })}
                  onPress={() => askToRevoke(device)}
                  disabled={isPending}
                  size={32}
                  iconSize={17}
                  color={colors.red}
                  background={colors.tintRed}
                />
              )}
            </Line>
          ))}
        </QueryBoundary>
      </CardSection>
    </ProfileCard>
  );
}
