/*
 * Draws the button that opens a select: the chosen value or a placeholder, a count beside it and a
 * mark at the end. It holds no state: the parent passes open and changes it in onPress. Children
 * take the place of both the value and the count, while the spoken text still comes from the value
 * or the placeholder.
 */
import { use } from 'react';
import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';

import { ControlChip } from '../field/ControlChip';
import { FieldButton } from '../field/FieldButton';
import { LabelRoom } from '../field/FieldLabel';
import type { FieldWords } from '../field/FormField';

interface Props {
  /**
   * Only null brings up the placeholder. An empty text would be drawn as it is, leaving a blank
   * face, so callers turn it into null first.
   */
  value: string | null;
  placeholder: string;
  open: boolean;
  onPress: () => void;
  accessibilityLabel?: string;
  words?: FieldWords;
  disabled?: boolean;
  invalid?: boolean;
  /** The options are still coming. */
  busy?: boolean;
  /** How many are chosen, beside what says so. */
  count?: number;
  /** Drawn in place of the value. */
  children?: ReactNode;
}

/** The closed face of a select. */
export function SelectTrigger({
  value,
  placeholder,
  open,
  onPress,
  disabled = false,
  busy = false,
  ...props
}: Props) {
  // Beside another field there is room for the words only, which say the number too.
  const hasRoom = use(LabelRoom) === null;
  // Being busy changes the mark only, and the button can still be pressed. The count is turned
  // into a boolean before it is tested, because a bare 0 would be rendered as a child, and React
  // Native allows text only inside Text.
  return (
    <FieldButton
      accessibilityLabel={props.accessibilityLabel ?? placeholder}
      spoken={value ?? placeholder}
      words={props.words}
      onPress={onPress}
      expanded={open}
      focused={open}
      invalid={props.invalid}
      disabled={disabled}
      mark={
        busy ? (
          <ActivityIndicator size="small" color={colors.brandInk} />
        ) : (
          <ControlChip icon={open ? 'expand_less' : 'expand_more'} />
        )
      }
    >
      {props.children || (
        <>
          <Text
            weight={value ? 'semibold' : 'regular'}
            color={value ? colors.ink : colors.faint}
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.75}
            style={styles.value}
          >
            {value ?? placeholder}
          </Text>
          {!!props.count && hasRoom && (
            <Text size="caption" weight="extrabold" color={colors.onBrand} style={styles.count}>
              {props.count}
            </Text>
          )}
        </>
      )}
    </FieldButton>
  );
}

/**
 * The value takes the width that the count leaves, shrinks to three quarters of its size if it
 * must, and is cut off after that. The count is at least 24 wide, which leaves 10 for its digits
 * between paddings of 7.
 */
const styles = themedStyleSheet((palette) => ({
  value: { flex: 1 },
  count: {
    minWidth: 24,
    paddingVertical: 3,
    paddingHorizontal: 7,
    borderRadius: radius.pill,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: palette.navy,
  },
}));
