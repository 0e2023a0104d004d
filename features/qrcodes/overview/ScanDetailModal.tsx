import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longMoment } from '@/i18n/writtenMoment';
import { DetailRow, DetailSheet, OverlaySection, QueryBoundary } from '@/shell/uiKit';

import { useScanDetail } from '../hooks';
import type { QrScan } from '../records/scan';
import { Answers } from './Answers';

interface Props {
  visible: boolean;
  id: string;
  /** What was scanned, until the scan itself says so. */
  title: string;
  onClose: () => void;
}

/** One scan: who, by whom, and what was asked. */
export function ScanDetailModal({ visible, id, title, onClose }: Props) {
  const { t } = useTranslation();
  const scan = useScanDetail(visible ? id : '');
  return (
    <DetailSheet
      visible={visible}
      onClose={onClose}
      eyebrow={t('qrcodes.scanEyebrow')}
      icon="qr_code_scanner"
      title={scan.data?.qrTitle || title || t('qrcodes.scanDetails')}
      subtitle={scan.data?.qrCategory}
    >
      <QueryBoundary
        query={scan}
        compact
        loadingLabel={t('common.loading')}
        errorTitle={t('qrcodes.scanLoadFailed')}
      >
        {scan.data && <ScanFacts scan={scan.data} />}
      </QueryBoundary>
    </DetailSheet>
  );
}

function ScanFacts({ scan }: { scan: QrScan }) {
  const { t } = useTranslation();
  const facts = [
    { icon: 'person', label: t('qrcodes.player'), value: scan.playerName },
    { icon: 'how_to_reg', label: t('qrcodes.scannedBy'), value: scan.scannedByName },
    { icon: 'groups', label: t('qrcodes.team'), value: scan.teamName },
    {
      icon: 'schedule',
      label: t('qrcodes.scannedAt'),
      value: longMoment(scan.scannedAt, t('form.comma')),
    },
  ] as const;
  const phases = [
    { title: t('qrcodes.preScanFields'), fields: scan.preFields },
    { title: t('qrcodes.postScanFields'), fields: scan.postFields },
  ];
  return (
    <View>
      {facts.map((fact) => fact.value && <DetailRow key={fact.icon} {...fact} />)}
      {phases.map(
        ({ title, fields }) =>
          fields.length > 0 && (
            <View key={title}>
              <OverlaySection icon="list_alt" title={title} count={fields.length} />
              <Answers fields={fields} />
            </View>
          ),
      )}
    </View>
  );
}
