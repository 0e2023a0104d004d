import { usePlayerProfile } from '@/data/player-profile/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { DetailSheet, QueryBoundary, Text } from '@/shell/uiKit';
import { colors } from '@/theme';

import { FactRows } from '../parts/FactRows';
import { useCertificate } from './hooks';

interface Props {
  /** Empty while none is open. */
  id: string;
  playerId: string;
  onClose: () => void;
}

/** What is written on a certificate. */
export function CertificateSheet({ id, playerId, onClose }: Props) {
  const { t } = useTranslation();
  const certificate = useCertificate(id);
  const { data: player } = usePlayerProfile(playerId);
  const { data } = certificate;
  const athlete = data && data.athlete !== '—' ? data.athlete : (player?.name ?? '—');
  return (
    <DetailSheet
      visible={id !== ''}
      onClose={onClose}
      icon="workspace_premium"
      eyebrow={t('athletes.certificates.title')}
      title={data?.certificateType || data?.category || t('athletes.certificates.fallback')}
    >
      <QueryBoundary
        compact
        query={certificate}
        loadingLabel={t('common.loading')}
        errorTitle={t('certificate.loadError')}
      >
        {data && (
          <>
            <Text align="center" size="small" color={colors.muted}>
              {t('certificate.presentedTo')}
            </Text>
            <Text align="center" size="figure" weight="extrabold" style={{ marginVertical: 8 }}>
              {athlete}
            </Text>
            {data.description !== '' && (
              <Text align="center" style={{ marginBottom: 12 }}>
                {data.description}
              </Text>
            )}
            <FactRows
              rows={[
                { label: t('athletes.calendar.sport'), value: data.sport },
                { label: t('athletes.calendar.team'), value: data.team },
                { label: t('athletes.kpi.category'), value: data.category },
                { label: t('player.certificates.dateAwarded'), value: longDate(data.dateAwarded) },
              ]}
            />
          </>
        )}
      </QueryBoundary>
    </DetailSheet>
  );
}
