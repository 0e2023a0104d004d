import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { AddRowButton, FieldLabel, IconButton, RowName, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { blankValues, itemsOf } from '../records/fields';
import type { FieldValue, FieldValues, RepeatingSection, WorkflowField } from '../records/fields';

interface Props {
  field: WorkflowField;
  section: RepeatingSection;
  value: FieldValue | undefined;
  onChange: (value: FieldValue) => void;
  /** Draws the fields of one item. */
  children: (values: FieldValues, onChange: (values: FieldValues) => void) => ReactNode;
}

/** Fields that are filled in once for each thing that there is to tell of. */
export function Section({ field, section, value, onChange, children }: Props) {
  const { t } = useTranslation();
  const { fields, maxItems, itemLabel, addButtonText } = section;
  const items = itemsOf(value);
  const item = itemLabel || t('workflows.item');
  return (
    <View style={styles.section}>
      <FieldLabel required={field.required}>{field.label}</FieldLabel>
      {items.map((values, place) => (
        <View key={place} style={styles.item}>
          <View style={styles.line}>
            <Text size="small" weight="extrabold" style={styles.title}>
              {`${item} ${place + 1}`}
            </Text>
            <IconButton
              icon="delete"
              label={t('workflows.removeItem', { item, index: place + 1 })}
              color={colors.red}
              onPress={() => onChange(items.filter((_, other) => other !== place))}
            />
          </View>
          <RowName value={`${item} ${place + 1}`}>
            {children(values, (changed) =>
              onChange(items.map((one, other) => (other === place ? changed : one))),
            )}
          </RowName>
        </View>
      ))}
      {(maxItems <= 0 || items.length < maxItems) && (
        <AddRowButton
          label={addButtonText || t('workflows.addItem')}
          onPress={() => onChange([...items, blankValues(fields)])}
        />
      )}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  section: { gap: 10 },
  item: {
    paddingHorizontal: 12,
    paddingBottom: 14,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.xl,
    backgroundColor: palette.canvasAlt,
  },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  title: { flex: 1 },
}));
