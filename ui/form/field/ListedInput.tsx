import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/ui/base/IconButton';
import { colors } from '@/theme';

import { FormField } from './FormField';
import { InputShell } from './InputShell';
import { KitInput } from './KitInput';

interface Props {
  /** What it is called among the others, also while it is empty. */
  label: string;
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
  /** It has just been added, and is to be written at once. */
  isNew: boolean;
  removeIcon: 'close' | 'delete';
  removeLabel: string;
  onRemove: () => void;
}

/** One of the texts that a form gathers, written where it stands. */
export const ListedInput = ({ label, isNew, removeIcon, removeLabel, onRemove, ...text }: Props) => (
  <View style={styles.line}>
    <FormField required={false} style={styles.field}>
      {({ focused, input }) => (
        <InputShell focused={focused} style={styles.shell}>
          <KitInput {...text} {...input} accessibilityLabel={label} autoFocus={isNew} />
        </InputShell>
      )}
    </FormField>
    <IconButton icon={removeIcon} label={removeLabel} color={colors.red} onPress={onRemove} />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  field: { flex: 1 },
  shell: { paddingVertical: 0 },
});
