import { Fragment } from 'react';
import { Pressable, View } from 'react-native';

import { Icon, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  /** From the beginning to where the member is. */
  steps: { label: string; onPress?: () => void }[];
}

export const Crumbs = ({ steps }: Props) => (
  <View style={styles.trail}>
    {steps.map(({ label, onPress }, place) => {
      const last = place === steps.length - 1;
      const text = (
        <Text
          size="small"
          weight={last ? 'extrabold' : 'semibold'}
          color={last ? colors.ink : colors.brandInk}
          numberOfLines={1}
        >
          {label}
        </Text>
      );
      return (
        <Fragment key={place}>
          {place > 0 && <Icon name="chevron_right" size={16} color={colors.faint} />}
          {last ? (
            <View style={styles.here}>{text}</View>
          ) : (
            <Pressable onPress={onPress} accessibilityRole="button" hitSlop={12}>
              {text}
            </Pressable>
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
