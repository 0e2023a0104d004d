import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable } from 'react-native';

import { useNameInRow } from '@/shell/uiKit';
import { radius, themedStyleSheet } from '@/theme';

import type { SlotState } from '../records/availability';
import { isBookable, stateLook } from './states';

interface Props {
  state: SlotState;
  /** What it is, how it stands and what it costs, for those who hear it. */
  label: string;
  /** Something is being held. */
  busy: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Something to book: an hour, a locker, a seat. */
export function Unit({ state, label, busy, onPress, style, children }: Props) {
  const open = isBookable(state);
  return (
    <Pressable
      onPress={onPress}
      disabled={!open || busy}
      accessibilityRole="button"
      accessibilityLabel={useNameInRow(label)}
      aria-disabled={!open || busy}
      style={({ pressed }) => [
        styles.unit,
        { backgroundColor: stateLook(state).tint },
        open && styles.open,
        style,
        pressed && styles.pressed,
      ]}
    >
      {children}
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  unit: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    minHeight: 44,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radius.md,
  },
  open: { borderColor: palette.borderStrong },
  pressed: { opacity: 0.82, transform: [{ scale: 0.985 }] },
}));
