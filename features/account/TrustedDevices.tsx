import { useMyTrustedDevices } from '@/data/users/trustedDevices';
import type { TrustedDevice } from '@/data/users/trustedDevices';
import { useTranslation } from '@/i18n/useTranslation';
import { longMoment } from '@/i18n/writtenMoment';
import { Card, EmptyState, QueryBoundary, SectionHead } from '@/shell/uiKit';

import { InfoRow } from './InfoRow';

/** Where the user signs in without a code. */
export function TrustedDevices() {
  const { t } = useTranslation();
  const devices = useMyTrustedDevices();
  const lastUse = ({ lastUsed }: TrustedDevice) =>
    lastUsed
      ? t('account.lastUsed', { date: longMoment(lastUsed, t('form.comma')) })
      : t('account.neverUsed');
  return (
    <>
      <SectionHead icon="devices" title={t('account.trustedDevices')} />
      <QueryBoundary
        query={devices}
        compact
        loadingLabel={t('account.loadingDevices')}
        errorTitle={t('account.devicesLoadError')}
        empty={
          devices.data?.length === 0 && (
            <EmptyState compact icon="smartphone" title={t('account.noTrustedDevices')} />
          )
        }
      >
        <Card padding={0}>
          {devices.data?.map((device, index) => (
            <InfoRow
              key={device.id}
              icon="smartphone"
              tint="tintNavy"
              ink="brandInk"
              label={device.label || t('account.unknownDevice')}
              value={lastUse(device)}
              ruled={index > 0}
            />
          ))}
        </Card>
      </QueryBoundary>
    </>
  );
}
