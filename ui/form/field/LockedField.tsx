import { View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

import { FormField } from './FormField';

interface Props {
  label: string;
  /** A dash when it is empty. */
  value: string;
  icon?: IconName;
  /** Marked like the choice whose place it takes. */
  required?: boolean;
  /** Why it can't be changed. */
  hint?: string;
}

/** What a record keeps, among the fields that can be changed. */
export function LockedField({ label, value, icon = 'person', required = false, hint }: Props) {
  return (
    <FormField label={label} required={required} hint={hint}>
      {() => (
        <View style={styles.locked}>
          <Icon name={icon} size={19} color={colors.brandInk} />
          <Text weight="bold" style={styles.value}>
            {value || '—'}
          </Text>
          <Icon name="lock" size={17} color={colors.mutedAlt} />
        </View>
      )}
    </FormField>
  );
}

const styles = themedStyleSheet((palette) => ({
  locked: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 46,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  value: { flex: 1 },
}));
