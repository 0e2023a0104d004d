import { memo } from 'react';
import { View } from 'react-native';

import {
  injuryStatusName,
  injuryStatusTone,
  severityName,
  severityTone,
} from '@/features/medical/shared/injuryTones';
import { inOneLine, listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, Facts, PersonIdentity, PrimaryAction } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import type { Injury } from './records/injury';

interface Props {
  injury: Injury;
  onUpdate: (injury: Injury) => void;
}

/** An injury that is still healing, and how far it is. */
export const InjuryCard = memo(function InjuryCard({ injury, onUpdate }: Props) {
  const { t } = useTranslation();
  const { playerName, bodyPart, sports, severity, status, teams, branch, recoveryDays, totalDays } = injury;
  const days = recoveryDays ? t('medical.daysShort', { count: recoveryDays }) : '';
  const progress = t('medical.recoveryProgress', { done: recoveryDays, total: totalDays });
  return (
    <Card lifted padding={13} style={styles.card}>
      <View style={styles.head}>
        <View style={styles.player}>
          <PersonIdentity
            size={40}
            name={playerName}
            meta={inOneLine([injury.injuryType, bodyPart || listed(sports)]) || '—'}
          />
        </View>
        {!injury.noId && (
          <PrimaryAction
            tone="ghost"
            icon="update"
            label={t('medical.updateStatus')}
            accessibilityLabel={t('medical.a11y.updateStatusFor', { name: playerName })}
            onPress={() => onUpdate(injury)}
            style={styles.update}
          />
        )}
      </View>
      <Facts
        columns={4}
        items={[
          {
            label: t('medical.meta.severity'),
            value: severityName(severity, t),
            tone: severityTone(severity),
          },
          {
            label: t('medical.meta.status'),
            value: injuryStatusName(status, t),
            tone: injuryStatusTone(status),
          },
          { label: t('medical.meta.recovery'), value: totalDays > 0 ? progress : days },
          { label: t('medical.meta.teamBranch'), value: inOneLine([...teams, branch]), wide: true },
        ]}
      />
    </Card>
  );
});

const styles = themedStyleSheet(() => ({
  card: { gap: 10 },
  // On a narrow phone the button has a line of its own.
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  player: { flexDirection: 'row', flexGrow: 1000, flexBasis: 130 },
  update: { flexGrow: 1, paddingHorizontal: 12 },
}));
