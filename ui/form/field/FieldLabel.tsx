import { createContext, use } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, spacing, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';

interface Props {
  children: string;
  required?: boolean;
  /** Without its own margins, for a label that shares its row. */
  flush?: boolean;
  /** By which a control says that it is required. */
  starId?: string;
}

/** True around fields between which there is room already: their labels then bring none. */
export const FieldsParted = createContext(false);

interface Room {
  height: number;
  measured: (height: number) => void;
}

/** What labels beside each other share: each takes as much room as the highest of them. */
export const LabelRoom = createContext<Room | null>(null);

/** The line above a control, in capitals, with a star when the field must be filled. */
export function FieldLabel({ children, required = true, flush = false, starId }: Props) {
  const { t } = useTranslation();
  const room = use(LabelRoom);
  const margins = !flush && [styles.label, use(FieldsParted) && styles.parted];
  const label = (
    <Text
      size="micro"
      weight="extrabold"
      tracking={0.9}
      color={colors.brandInk}
      onLayout={room ? ({ nativeEvent }) => room.measured(nativeEvent.layout.height) : undefined}
      style={!room && margins}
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
  return room ? <View style={[styles.room, margins, { minHeight: room.height }]}>{label}</View> : label;
}

const styles = themedStyleSheet(() => ({
  label: { marginTop: spacing.lg, marginBottom: 7 },
  parted: { marginTop: 0 },
  room: { justifyContent: 'flex-end' },
}));
