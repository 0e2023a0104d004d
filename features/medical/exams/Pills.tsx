import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { TonePill } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import type { ExamSeverity } from './records';
import { docStatusKey, docTone, verificationKey, verificationTone } from './status';
import type { ExamDocStatus, ExamVerificationStatus } from './status';

interface Props {
  /** Empty counts as incomplete. */
  status: ExamDocStatus | '';
  verification: ExamVerificationStatus | '';
  severity?: ExamSeverity | null;
}

/** How a filed document stands, and what was found. */
export function Pills({ status, verification, severity }: Props) {
  const { t } = useTranslation();
  const filed = status || 'incomplete';
  return (
    <View style={styles.pills}>
      <TonePill icon="upload_file" tone={docTone(filed)} label={t(docStatusKey(filed))} />
      <TonePill
        icon="verified"
        tone={verificationTone(verification)}
        label={t(verificationKey(verification))}
      />
      {severity && <SeverityPill {...severity} />}
    </View>
  );
}

export const SeverityPill = ({ name, isCritical }: ExamSeverity) => (
  <TonePill
    icon={isCritical ? 'priority_high' : 'science'}
    tone={isCritical ? 'negative' : 'neutral'}
    label={name || '—'}
  />
);

const styles = themedStyleSheet(() => ({ pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 } }));
