import { StyleSheet, View } from 'react-native';

import type { CertificateDetail } from '@/data/certificates/records';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { shareText } from '@/platform/shareText';
import {
  Alert,
  BrandLoader,
  IconButton,
  ModalLayer,
  PrimaryAction,
  QueryBoundary,
  RaisedCard,
  Scrim,
  Scroller,
  tellFailure,
  Text,
} from '@/shell/uiKit';
import type { QueryState } from '@/shell/uiKit';
import { colors } from '@/theme';

import { Paper } from './Paper';
import { sharedText } from './sharedText';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** The reading of the certificate. */
  query: QueryState & { data?: CertificateDetail };
}

/** A certificate as it would hang on the wall. */
export function CertificateDetailModal({ visible, onClose, query }: Props) {
  const { t } = useTranslation();
  return (
    <ModalLayer visible={visible} onClose={onClose} label={t('athletes.certificates.fallback')}>
      <Scrim onPress={onClose}>
        <RaisedCard style={styles.card}>
          <View style={styles.bar}>
            <IconButton icon="close" label={t('common.close')} onPress={onClose} />
          </View>
          <Scroller showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
            <QueryBoundary
              compact
              query={query}
              loadingLabel={t('common.loading')}
              errorTitle={t('certificate.loadError')}
              skeleton={<BrandLoader size={48} style={styles.coming} />}
            >
              {query.data && <Certificate certificate={query.data} />}
            </QueryBoundary>
          </Scroller>
        </RaisedCard>
      </Scrim>
    </ModalLayer>
  );
}

function Certificate({ certificate }: { certificate: CertificateDetail }) {
  const { t } = useTranslation();
  const { id, createdAt, dateAwarded } = certificate;
  const share = async () => {
    try {
      const isShared = await shareText(sharedText(certificate, t));
      if (!isShared) Alert.alert(t('certificate.share'), t('rewards.certificates.copied'));
    } catch (failure) {
      tellFailure(t('certificate.share'), failure);
    }
  };
  return (
    <>
      <Paper certificate={certificate} />
      <Text align="center" size="caption" color={colors.muted}>
        {t('certificate.number', { id, date: longDate(createdAt || dateAwarded) || '—' })}
      </Text>
      <PrimaryAction
        icon="share"
        label={t('certificate.share')}
        accessibilityLabel={t('certificate.shareA11y')}
        onPress={share}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: 440, maxHeight: '94%' },
  bar: { alignItems: 'flex-end', paddingHorizontal: 6, paddingTop: 4 },
  body: { gap: 14, paddingHorizontal: 16, paddingBottom: 18 },
  coming: { marginVertical: 60 },
});
