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

import type { Injury } from './records/injury';

interface Props {
  injury: Injury;
  onUpdate: (injury: Injury) => void;
}

/** An injury that is still healing, and how far it is. */
export const InjuryCard = memo(function InjuryCard({ injury, onUpdate }: Props) {
  const { t } = useTranslation();
  const { playerName, injuryType, bodyPart, sports, severity, status, teams, branch } = injury;
  const { recoveryDays, totalDays } = injury;
  const days = recoveryDays ? t('medical.daysShort', { count: recoveryDays }) : '';
  const progress = t('medical.recoveryProgress', { done: recoveryDays, total: totalDays });
  return (
    <Card lifted padding={13} style={{ gap: 12 }}>
      <View style={{ flexDirection: 'row' }}>
        <PersonIdentity size={40} name={playerName} meta={bodyPart || listed(sports) || '—'} />
      </View>
      <Facts
        whole
        items={[
          { label: t('medical.meta.injury'), value: injuryType, wide: true },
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
          { label: t('medical.meta.recovery'), value: totalDays > 0 ? progress : days, wide: true },
          { label: t('medical.meta.teamBranch'), value: inOneLine([...teams, branch]), wide: true },
        ]}
      />
      {!injury.noId && (
        <PrimaryAction
          icon="update"
          label={t('medical.updateStatus')}
          accessibilityLabel={t('medical.a11y.updateStatusFor', { name: playerName })}
          onPress={() => onUpdate(injury)}
        />
      )}
    </Card>
  );
});
