import { createContext, use } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, spacing, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';

import { useReport } from '../unfinished';

interface Props {
  children: string;
  required?: boolean;
  /** Something is still to be entered here, or to be put right: the form names it beside its button. */
  unfinished?: boolean;
  /** Without its own margins, for a label that shares its row. */
  flush?: boolean;
  /** By which a control says that it is required. */
  starId?: string;
}

/** Whoever holds the fields keeps them apart by itself. */
export const FieldsParted = createContext(false);

/** The line above a control, in capitals, with a star when the field must be filled. */
export function FieldLabel({ children, required = true, unfinished = false, flush = false, starId }: Props) {
  const { t } = useTranslation();
  useReport(children, unfinished);
  return (
    <Text
      size="micro"
      weight="extrabold"
      tracking={0.9}
      color={colors.brandInk}
      style={!flush && [styles.label, use(FieldsParted) && styles.parted]}
    >
      {children.toUpperCase()}
      {required && (
        <Text
          id={starId}
          role="img"
          aria-label={t('common.required')}
          size="micro"
          weight="extrabold"
          color={colors.accentInk}
        >
          {' *'}
        </Text>
      )}
    </Text>
  );
}

const styles = themedStyleSheet(() => ({
  label: { marginTop: spacing.lg, marginBottom: 7 },
  parted: { marginTop: 0 },
}));
