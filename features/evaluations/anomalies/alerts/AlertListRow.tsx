import { memo } from 'react';
import { View } from 'react-native';

import { CoachIdentity } from '@/features/evaluations/shared/CoachIdentity';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { MetaLine, RowCard, Text, TonePill } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { ruleName, SEVERITY_TONES, STATUS_LOOKS } from '../words';
import type { AnomalyAlert } from './records';
import { statusChip } from './words';

interface Props {
  alert: AnomalyAlert;
  onOpen?: (alert: AnomalyAlert) => void;
  onMenu?: (alert: AnomalyAlert) => void;
}

export const AlertListRow = memo(function AlertListRow({ alert, onOpen, onMenu }: Props) {
  const { t } = useTranslation();
  const { noId, coach, severity, status, summary, createdAt } = alert;
  return (
    <RowCard
      onPress={onOpen && !noId ? () => onOpen(alert) : undefined}
      onLongPress={onMenu && !noId ? () => onMenu(alert) : undefined}
      accessibilityHint={onOpen && t('coachEvaluations.anomalies.alerts.a11yOpenHint')}
      actionsLabel={t('kit.actionsFor', { name: `${ruleName(alert)} — ${coach.name}` })}
      head={
        <View style={styles.line}>
          <CoachIdentity compact name={coach.name} avatarUrl={coach.avatarUrl} meta={ruleName(alert)} />
          <View>
            <TonePill tone={SEVERITY_TONES[severity]} label={t(`coachEvaluations.severity.${severity}`)} />
          </View>
        </View>
      }
    >
      {summary !== '' && (
        <Text size="small" color={colors.inkSoft} numberOfLines={3}>
          {summary}
        </Text>
      )}
      <View style={styles.facts}>
        <TonePill {...statusChip(status, t)} icon={STATUS_LOOKS[status].icon} />
        {createdAt !== '' && <MetaLine icon="schedule" text={longDate(createdAt)} />}
      </View>
    </RowCard>
  );
});

const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 14, rowGap: 5 },
}));
