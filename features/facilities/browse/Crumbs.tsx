import { Fragment } from 'react';
import { View } from 'react-native';

import { Icon, Text, TextButton } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  /** From the beginning to where the member is. */
  steps: { label: string; onPress?: () => void }[];
}

export const Crumbs = ({ steps }: Props) => (
  <View style={styles.trail}>
    {steps.map(({ label, onPress }, place) => {
      const last = place === steps.length - 1;
      return (
        <Fragment key={place}>
          {place > 0 && <Icon name="chevron_right" size={16} color={colors.faint} />}
          {last ? (
            <Text size="small" weight="extrabold" numberOfLines={1} style={styles.here}>
              {label}
            </Text>
          ) : (
            <TextButton label={label} onPress={onPress} weight="semibold" color={colors.brandInk} />
          )}
        </Fragment>
      );
    })}
  </View>
);

const styles = themedStyleSheet(() => ({
  trail: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  here: { flexShrink: 1 },
}));
