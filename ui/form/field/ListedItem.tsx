import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { IconButton } from '@/ui/base/IconButton';
import { Text } from '@/ui/base/Text';

interface Props {
  icon: IconName;
  /** A picture in place of the icon. */
  mark?: ReactNode;
  text: string;
  /** Names the button that takes it off the list. */
  removeLabel: string;
  /** Absent for what has to stay. */
  onRemove?: () => void;
  /** Taking it off the list deletes a record. */
  stored?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One of the things that a form has gathered: people, files, words. */
export const ListedItem = ({ icon, mark, text, removeLabel, onRemove, stored = false, style }: Props) => (
  <View style={[styles.item, style]}>
    {mark ?? <Icon name={icon} size={18} color={colors.accentInk} />}
    <Text size="small" weight="semibold" style={[styles.text, !onRemove && styles.last]}>
      {text}
    </Text>
    {onRemove && (
      <IconButton
        icon={stored ? 'delete' : 'close'}
        iconSize={18}
        label={removeLabel}
        color={stored ? colors.red : colors.mutedAlt}
        onPress={onRemove}
      />
    )}
  </View>
);

const styles = themedStyleSheet((palette) => ({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    minHeight: 46,
    paddingStart: 12,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.lg,
    backgroundColor: palette.surface,
  },
  // A browser would let a name without blanks push the button out.
  text: { flex: 1, minWidth: 0, paddingVertical: 8 },
  /** The button brings some room of its own. */
  last: { paddingEnd: 12 },
}));
