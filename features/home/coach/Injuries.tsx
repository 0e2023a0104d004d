import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { EmptyNote, Icon, PressableCard, scale } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

export function Injuries({ count }: { count: number }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const words = ['noInjuries', 'injuryCountOne'] as const;
  return (
    <PressableCard
      icon="healing"
      iconBg={colors.tintRed}
      iconColor={colors.red}
      title={t('dashboard.coachHome.injuries')}
      onPress={wayTo('/medical')}
    >
      <View style={styles.line}>
        <Icon name="healing" size={scale(16)} color={count > 0 ? colors.red : colors.green} />
        <EmptyNote>{t(`dashboard.coachHome.${words[count] ?? 'injuryCountMany'}`, { count })}</EmptyNote>
      </View>
    </PressableCard>
  );
}

const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(8), marginTop: scale(12) },
}));
