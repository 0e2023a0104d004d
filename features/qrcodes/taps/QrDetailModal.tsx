import { View } from 'react-native';

import { useSports } from '@/data/sports/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { DetailRow, DetailSheet, OverlaySection, QueryBoundary } from '@/shell/uiKit';

import { useQrCodeDetail } from '../hooks';
import type { QrCodeForm } from '../records/form';
import { FieldCard } from './FieldCard';

interface Props {
  visible: boolean;
  id: string;
  onClose: () => void;
  onEdit?: () => void;
}

export function QrDetailModal({ visible, id, onClose, onEdit }: Props) {
  const { t } = useTranslation();
  const tap = useQrCodeDetail(visible ? id : '');
  const { title, category, isActive } = tap.data ?? {};
  return (
    <DetailSheet
      visible={visible}
      onClose={onClose}
      eyebrow={t('qrcodes.detailEyebrow')}
      icon="qr_code_2"
      title={title || t('qrcodes.qrTap')}
      subtitle={category}
      status={
        tap.data && {
          label: t(isActive ? 'common.active' : 'common.inactive'),
          tone: isActive ? 'positive' : 'negative',
        }
      }
      actions={
        tap.data && onEdit ? [{ icon: 'edit', label: t('qrcodes.editQrTapCta'), onPress: onEdit }] : []
      }
    >
      <QueryBoundary
        query={tap}
        compact
        loadingLabel={t('common.loading')}
        errorTitle={t('qrcodes.detailLoadFailed')}
      >
        {tap.data && <TapFacts tap={tap.data} />}
      </QueryBoundary>
    </DetailSheet>
  );
}

function TapFacts({ tap }: { tap: QrCodeForm }) {
  const { t } = useTranslation();
  const { data: sports = [] } = useSports();
  const sport = sports.find(({ id }) => id === tap.sportIds[0]);
  const phases = [
    { title: t('qrcodes.preScanFields'), fields: tap.preScanFields },
    { title: t('qrcodes.postScanFields'), fields: tap.postScanFields },
  ];
  return (
    <View>
      <DetailRow icon="category" label={t('qrcodes.fieldCategory')} value={tap.category || '—'} />
      {sport && <DetailRow icon="sports_soccer" label={t('qrcodes.sport')} value={sport.name} />}
      <DetailRow
        icon="groups"
        label={t('qrcodes.maxPlayersToScan')}
        value={tap.maxPlayers || t('qrcodes.unlimited')}
      />
      <DetailRow
        icon="repeat"
        label={t('qrcodes.multipleScans')}
        value={t(tap.disableMultipleScans ? 'qrcodes.disabled' : 'qrcodes.allowed')}
      />
      <DetailRow icon="manage_accounts" label={t('qrcodes.allowedUsers')} value={tap.allowedUserIds.length} />
      <DetailRow icon="person" label={t('qrcodes.allowedPlayers')} value={tap.allowedPlayerIds.length} />
      {phases.map(
        ({ title, fields }) =>
          fields.length > 0 && (
            <View key={title} style={{ gap: 8 }}>
              <OverlaySection icon="list_alt" title={title} count={fields.length} />
              {fields.map((field, place) => (
                <FieldCard key={place} field={field} />
              ))}
            </View>
          ),
      )}
    </View>
  );
}
