import { useEffect } from 'react';
import { Pressable, ScrollView } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { changeGround } from '@/ui/base/strayTap';
import { Text } from '@/ui/base/Text';

import { ActionMenuHeader } from './ActionMenuHeader';
import type { ActionMenuHeaderProps } from './ActionMenuHeader';
import { ActionMenuRow } from './ActionMenuRow';
import { useSheetActions } from './actions';
import type { SheetAction } from './actions';
import { BottomSheet } from './BottomSheet';

export interface ActionMenuProps extends ActionMenuHeaderProps {
  visible: boolean;
  onClose: () => void;
  actions: SheetAction[];
  destructive?: { label: string; onPress: () => void; icon?: IconName };
}

/** Names a record and lists what can be done with it. */
export function ActionMenu({ visible, onClose, actions, destructive, ...header }: ActionMenuProps) {
  const { choose, runChosen } = useSheetActions(onClose);
  const labels = actions.map(({ label }) => label).join();
  // A colleague's change may put another action in the place of one.
  useEffect(() => {
    if (visible) changeGround();
  }, [visible, labels]);
  return (
    <BottomSheet visible={visible} onClose={onClose} onDismiss={runChosen} label={header.title}>
      <ActionMenuHeader {...header} />
      <ScrollView bounces={false} style={styles.rows}>
        {actions.map((action) => (
          <ActionMenuRow key={action.label} action={action} onPress={() => choose(action)} />
        ))}
      </ScrollView>
      {destructive && (
        <Pressable
          onPress={() => choose({ onPress: destructive.onPress })}
          accessibilityRole="button"
          accessibilityLabel={destructive.label}
          style={({ pressed }) => [styles.destructive, pressed && styles.pressed]}
        >
          <Icon name={destructive.icon ?? 'delete'} size={18} color={colors.red} />
          <Text weight="extrabold" color={colors.red}>
            {destructive.label}
          </Text>
        </Pressable>
      )}
    </BottomSheet>
  );
}

const styles = themedStyleSheet((palette) => ({
  // Their grounds reach beyond their texts.
  rows: { flexGrow: 0, flexShrink: 1, marginHorizontal: -8 },
  destructive: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    marginTop: 12,
    borderWidth: 1,
    borderColor: palette.tintRed,
    borderRadius: radius.lg,
  },
  pressed: { backgroundColor: palette.tintRed },
}));
