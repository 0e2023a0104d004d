import { memo } from 'react';
import { View } from 'react-native';

import { genderWord, measureText } from '@/data/players/words';
import { listed } from '@/i18n/inOneLine';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { Facts, Icon, PersonIdentity, RowCard } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { MedicalReportRow } from './records/player';

interface Props {
  player: MedicalReportRow;
  onOpen: (player: MedicalReportRow) => void;
}

/** A player, and how many injuries there have been. */
export const ReportCard = memo(function ReportCard({ player, onOpen }: Props) {
  const { t } = useTranslation();
  const { playerName, age, weight, height, gender, teams, sports, injuryCount, noId } = player;
  return (
    <RowCard
      onPress={noId ? undefined : () => onOpen(player)}
      accessibilityHint={t('medical.a11y.viewInjuries', { name: playerName })}
    >
      <View style={styles.head}>
        <PersonIdentity name={playerName} meta={countOf(injuryCount, t)} />
        {!noId && <Icon name="chevron_right" size={22} color={colors.mutedAlt} />}
      </View>
      <Facts
        items={[
          { label: t('medical.meta.age'), value: age ? String(age) : '' },
          { label: t('medical.meta.weight'), value: measureText(weight, t) },
          { label: t('medical.meta.height'), value: measureText(height, t) },
          {
            label: t('medical.meta.gender'),
            value: genderWord(gender, t),
          },
          { label: t('medical.meta.team'), value: listed(teams) },
          { label: t('medical.meta.sport'), value: listed(sports) },
        ]}
      />
    </RowCard>
  );
});

function countOf(count: number, t: Translate): string {
  if (count === 0) return t('medical.noInjuries');
  return count === 1 ? t('medical.injuryCountOne') : t('medical.injuryCountMany', { count });
}

const styles = themedStyleSheet(() => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
}));
