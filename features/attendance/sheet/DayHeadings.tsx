import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import type { AttendanceSheetDay } from '@/data/attendance/records/sheet';
import { DOT } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { DAY_WIDTH, NAME_WIDTH } from './gridSizes';
import type { Sideways } from './useSideways';

interface Props {
  days: readonly AttendanceSheetDay[];
  focused: string | undefined;
  sideways: Sideways;
}

/** The head of the sheet, which stays in view and follows the marks sideways. */
export function DayHeadings({ days, focused, sideways: { shift, from, to } }: Props) {
  const { t } = useTranslation();
  const following = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));
  return (
    <View style={styles.row}>
      <Text size="micro" weight="extrabold" tracking={0.6} color={colors.muted} style={styles.name}>
        {t('attendanceTabs.playerName')}
      </Text>
      <View style={styles.view}>
        {/* As wide as all days: browsers misplace what hangs out of a box that moves. */}
        <Animated.View
          style={[styles.days, { width: days.length * DAY_WIDTH, paddingStart: from * DAY_WIDTH }, following]}
        >
          {days.slice(from, to).map(({ iso, label }) => (
            <View key={iso} style={[styles.day, iso === focused && styles.focused]}>
              <Text
                align="center"
                size="micro"
                weight="extrabold"
                numberOfLines={2}
                color={iso === focused ? colors.brandInk : colors.muted}
              >
                {label.replace(' · ', DOT)}
              </Text>
            </View>
          ))}
        </Animated.View>
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.border,
    backgroundColor: palette.surface,
  },
  name: { width: NAME_WIDTH, paddingStart: 18 },
  view: { flex: 1, flexDirection: 'row', alignSelf: 'stretch', overflow: 'hidden' },
  days: { flexDirection: 'row', flexShrink: 0 },
  day: { width: DAY_WIDTH, justifyContent: 'center', paddingHorizontal: 4 },
  focused: { backgroundColor: palette.tintGold },
}));
