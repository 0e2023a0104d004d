/*
 * Draws a labelled row that turns a yes or no around when pressed anywhere. It keeps no state: a
 * press hands the opposite of `value` to the owner, and the picture and the icon's colour follow
 * once the new value comes back.
 */
import { Pressable, View } from 'react-native';

import { colors, radius, spacing, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';

import { FieldLabel } from './FieldLabel';
import { SwitchPicture } from './SwitchPicture';

interface Props {
  icon?: IconName;
  label: string;
  value: boolean;
  /**
   * Gets the wanted value, not an event: a press while `value` is false calls it with true.
   */
  onValueChange: (value: boolean) => void;
}

/** The whole row is the switch. */
export const FormToggle = ({ icon, label, value, onValueChange }: Props) => (
  <Pressable
    onPress={() => onValueChange(!value)}
    accessibilityRole="switch"
    accessibilityLabel={label}
    aria-checked={value}
    style={styles.row}
  >
    {icon && <Icon name={icon} size={20} color={value ? colors.accentInk : colors.mutedAlt} />}
    <View style={styles.words}>
      <FieldLabel required={false} flush>
        {label}
      </FieldLabel>
    </View>
    <SwitchPicture value={value} />
  </Pressable>
);

/**
 * The row sets its own distance from what is above, as no FormField stands around it.
 */
const styles = themedStyleSheet(() => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    marginTop: spacing.lg,
    borderRadius: radius.sm,
  },
  words: { flex: 1 },
}));
