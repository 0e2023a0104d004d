import { Pressable, View } from 'react-native';

import { hint, IconChip, SwitchPicture, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  icon: IconName;
  title: string;
  description: string;
  on: boolean;
  onChange: (on: boolean) => void;
  ruled: boolean;
}

/** The whole row is the switch. */
export function ChannelRow({ icon, title, description, on, onChange, ruled }: Props) {
  return (
    <Pressable
      onPress={() => onChange(!on)}
      accessibilityRole="switch"
      accessibilityLabel={title}
      {...hint(description)}
      aria-checked={on}
      style={({ pressed }) => [styles.row, ruled && styles.ruled, pressed && styles.pressed]}
    >
      <IconChip name={icon} background={colors.tintNavy} color={colors.brandInk} />
      <View style={styles.words}>
        <Text weight="bold">{title}</Text>
        <Text size="small" color={colors.muted}>
          {description}
        </Text>
      </View>
      <SwitchPicture value={on} />
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 11, paddingHorizontal: 14 },
  ruled: { borderTopWidth: 1, borderTopColor: palette.borderSoft },
  words: { flex: 1, gap: 2 },
  pressed: { opacity: 0.8 },
}));
