import { Text } from '@/ui/base/Text';
import { colors, spacing, themedStyleSheet } from '@/theme';

interface Props {
  children: string;
  required?: boolean;
  /** Without its own margins, for a label that shares its row. */
  flush?: boolean;
}

/** The line above a control, in capitals, with a star when the field must be filled. */
export function FieldLabel({ children, required = true, flush = false }: Props) {
  return (
    <Text
      size="micro"
      weight="extrabold"
      tracking={0.9}
      color={colors.brandInk}
      style={!flush && styles.label}
    >
      {children.toUpperCase()}
      {required && (
        <Text size="caption" weight="extrabold" color={colors.accentInk}>
          {' *'}
        </Text>
      )}
    </Text>
  );
}

const styles = themedStyleSheet(() => ({
  label: { marginTop: spacing.lg, marginBottom: 7 },
}));
