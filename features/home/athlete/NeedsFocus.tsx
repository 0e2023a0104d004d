import { View } from 'react-native';

import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Pill, PressableCard, scale } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

import { percentText } from '../landing/percentText';
import { teamsOf } from './AthleteHero';
import type { AthleteLanding } from './records';

export function NeedsFocus({ data }: { data: AthleteLanding }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <PressableCard
      icon="priority_high"
      iconBg={colors.tintOrange}
      iconColor={colors.orange}
      title={t('dashboard.athleteHome.needsFocus')}
      onPress={wayTo(...teamsOf(data))}
    >
      <View style={styles.pills}>
        {data.needsFocus.map(({ name, percentage }, index) => (
          <Pill
            key={index}
            icon="priority_high"
            label={inOneLine([name, percentage !== null && percentText(percentage)])}
            color={colors.orange}
            background={colors.tintOrange}
          />
        ))}
      </View>
    </PressableCard>
  );
}

const styles = themedStyleSheet(() => ({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: scale(7), marginTop: scale(12) },
}));
