import { View } from 'react-native';

import { IconChip, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  /** With one it stands in a panel of its own. */
  icon?: IconName;
  title: string;
  hint?: string;
}

/** Stands in a card whose list is empty. */
export function NothingYet({ icon, title, hint }: Props) {
  const align = icon ? 'center' : 'start';
  return (
    <View style={[styles.words, icon && styles.panel]}>
      {icon && (
        <IconChip name={icon} size={44} rounded={22} color={colors.brandInk} background={colors.tintNavy} />
      )}
      <Text weight="bold" align={align}>
        {title}
      </Text>
      {hint && (
        <Text size="small" align={align} color={colors.muted}>
          {hint}
        </Text>
      )}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  words: { gap: 2 },
  panel: {
    alignItems: 'center',
    gap: 6,
    padding: 16,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: palette.borderStrong,
    borderRadius: radius.lg,
  },
}));
