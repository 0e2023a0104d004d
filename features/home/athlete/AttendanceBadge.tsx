import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { scale, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

export function AttendanceBadge({ attended }: { attended: boolean }) {
  const { t } = useTranslation();
  const word = attended ? 'present' : 'absent';
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={t(`dashboard.athleteHome.${attended ? 'attendedFull' : 'absentFull'}`)}
      style={[styles.badge, { backgroundColor: attended ? colors.tintGreen : colors.tintRed }]}
    >
      <Text size="small" weight="extrabold" color={attended ? colors.green : colors.red}>
        {t(`dashboard.athleteHome.${word}Short`)}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scale(26),
    height: scale(26),
    borderRadius: radius.sm,
  },
}));
