/*
 * Draws a button that looks like a field and opens a picker supplied by the caller. The caller's
 * function gets `open` and a `close` callback, and passes the choice to its own owner; this
 * component sees only the value in words. Two states work together: `open` shows or hides the
 * picker, and `opening` counts the openings to give each a fresh one.
 */
import type { ReactNode } from 'react';
import { Fragment, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Keyboard, StyleSheet } from 'react-native';

import { colors } from '@/theme';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

import { ControlChip } from './ControlChip';
import { FieldButton } from './FieldButton';
import { FormField } from './FormField';

interface Props {
  label?: string;
  required: boolean;
  /** The value in words; empty when there is none. */
  value: string;
  placeholder: string;
  icon: IconName;
  accessibilityLabel: string;
  /** The value for those who hear it. */
  spoken: string;
  compact: boolean;
  hint?: string;
  error?: string;
  style?: StyleProp<ViewStyle>;
  /** Draws the picker, anew for each opening. */
  children: (open: boolean, close: () => void) => ReactNode;
}

/** A field whose value is chosen in a dialog of its own: a date, a time. */
export function PickedField({ value, placeholder, compact, children, ...field }: Props) {
  const [open, setOpen] = useState(false);
  // Serves as the picker's key. At 0 no picker is mounted. The first press makes it 1; closing
  // leaves it at 1, so the picker stays mounted with `open` false; the next press makes it 2, and
  // React mounts a new one without the old one's state.
  const [opening, countOpening] = useState(0);
  const { label, required, hint, error, style } = field;
  return (
    <FormField label={label} required={required} hint={hint} error={error} style={style}>
      {({ words }) => (
        <>
          <FieldButton
            accessibilityLabel={field.accessibilityLabel}
            spoken={field.spoken}
            words={words}
            onPress={() => {
              // A text field that was being written in would otherwise keep its keyboard up beside
              // the dialog.
              Keyboard.dismiss();
              // A further press while it is open must not count, or the new key would throw away
              // what has been set in the picker so far.
              if (!open) countOpening(opening + 1);
              setOpen(true);
            }}
            focused={open}
            invalid={!!error}
            compact={compact}
            mark={<ControlChip icon={field.icon} tone="gold" size={compact ? 26 : 30} />}
          >
            <Text
              size={compact ? 'small' : 'body'}
              weight={value ? 'medium' : 'regular'}
              color={value ? colors.ink : colors.faint}
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.7}
              style={styles.value}
            >
              {value || placeholder}
            </Text>
          </FieldButton>
          {opening > 0 && <Fragment key={opening}>{children(open, () => setOpen(false))}</Fragment>}
        </>
      )}
    </FormField>
  );
}

/**
 * Takes the width that the button leaves, within which a long value shrinks to at least 70% of its
 * size.
 */
const styles = StyleSheet.create({ value: { flex: 1 } });
