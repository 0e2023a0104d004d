import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { grouped } from '@/core/words/numbers';
import { IconChip, Pill, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors } from '@/theme';

interface Props {
  icon: IconName;
  title: string;
  count?: number;
  /** What can be done about the section. */
  trailing?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Begins a section of the trophy trail. */
export const TrophySection = ({ icon, title, count, trailing, style }: Props) => (
  <View style={[styles.section, style]}>
    <IconChip name={icon} size={30} rounded={9} color={colors.brandInk} background={colors.tintNavy} />
    <Text accessibilityRole="header" size="title" weight="extrabold" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    {count !== undefined && (
      <Pill
        label={grouped(count)}
        color={colors.accentInk}
        background={colors.tintGold}
        style={styles.count}
      />
    )}
    {trailing}
  </View>
);

const styles = StyleSheet.create({
  section: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 6 },
  title: { flex: 1 },
  count: { alignSelf: 'center' },
});
