import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { InputShell } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';
import { KitInput } from '@/ui/form/KitInput';

import { useEditor } from './useEditor';
import type { Editing } from './useEditor';

interface Props<Input> extends Pick<Editing<object, Input>, 'write' | 'onClose'> {
  /** What the text is. */
  label: string;
  value?: string;
  /** For whole numbers. */
  digits?: boolean;
  /** What is sent for the text, which has no blanks around it and isn't empty. */
  inputOf: (text: string) => Input;
}

/** Edits one short text where it stands. */
export function InlineTextForm<Input>({
  label,
  value = '',
  digits = false,
  inputOf,
  ...editing
}: Props<Input>) {
  const { t } = useTranslation();
  const { values, change, save, close, isSaving } = useEditor({ empty: { text: value }, ...editing });
  const text = values.text.trim();
  const canSave = text !== '' && !isSaving;
  const send = () => canSave && save(inputOf(text));
  return (
    <InputShell focused style={styles.shell}>
      <KitInput
        autoFocus
        value={values.text}
        onChangeText={(typed) => change({ text: typed })}
        onSubmitEditing={send}
        submitBehavior="submit"
        returnKeyType="done"
        keyboardType={digits ? 'number-pad' : 'default'}
        placeholder={label}
        accessibilityLabel={label}
      />
      <View style={styles.buttons}>
        <IconButton
          icon="check"
          label={t('common.save')}
          onPress={send}
          disabled={!canSave}
          busy={isSaving}
          {...BUTTON}
          color={colors.onBrand}
          background={colors.navy}
        />
        <IconButton
          icon="close"
          label={t('common.cancel')}
          onPress={close}
          disabled={isSaving}
          {...BUTTON}
          color={colors.muted}
          background={colors.segment}
        />
      </View>
    </InputShell>
  );
}

const BUTTON = { size: 32, iconSize: 18 };

const styles = themedStyleSheet(() => ({
  shell: { width: '100%', paddingVertical: 0, paddingEnd: 7 },
  buttons: { flexDirection: 'row', gap: 12 },
}));
