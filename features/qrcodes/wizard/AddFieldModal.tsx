import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import {
  ChoiceSelect,
  FieldLabel,
  FormModal,
  FormTextInput,
  FormToggle,
  IconButton,
  InputShell,
  KitInput,
  PrimaryAction,
  useFormValues,
  withoutSave,
} from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { FIELD_TYPES, OPTION_FIELD_TYPES } from '../records/form';
import type { QrField } from '../records/form';

interface Props {
  visible: boolean;
  /** The question that is edited. */
  initial: QrField | undefined;
  onClose: () => void;
  onSave: (field: QrField) => void;
}

const EMPTY: QrField = { label: '', type: '', required: false, options: [] };

export function AddFieldModal({ visible, initial, onClose, onSave }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(visible, initial ?? EMPTY, 'new');
  const { values, change } = form;
  const { label, type, required, options } = values;
  const hasOptions = OPTION_FIELD_TYPES.includes(type);
  const written = options.map((option) => option.trim()).filter(Boolean);
  const known = FIELD_TYPES.some((code) => code === type);
  const chooseType = (chosen: string) =>
    change({
      type: chosen,
      options: OPTION_FIELD_TYPES.includes(chosen) && options.length === 0 ? [''] : options,
    });
  return (
    <FormModal
      form={form}
      icon="list_alt"
      eyebrow={t('qrcodes.qrForms')}
      title={t(initial ? 'qrcodes.editField' : 'qrcodes.addField')}
      subtitle={t('qrcodes.fieldModalSubtitle')}
      submitLabel={t(initial ? 'qrcodes.saveField' : 'qrcodes.addField')}
      canSubmit={label.trim() !== '' && known && (!hasOptions || written.length > 0)}
      saving={withoutSave(onClose)}
      onSubmit={() => onSave({ label: label.trim(), type, required, options: hasOptions ? written : [] })}
    >
      <FormTextInput
        label={t('qrcodes.fieldLabel')}
        placeholder={t('qrcodes.fieldLabelPlaceholder')}
        value={label}
        onChangeText={(typed) => change({ label: typed })}
      />
      <ChoiceSelect
        label={t('qrcodes.fieldType')}
        placeholder={t('qrcodes.selectFieldType')}
        choices={FIELD_TYPES.map((code) => ({ id: code as string, name: t(`qrcodes.type.${code}`) }))}
        value={type}
        storedName={type}
        onChange={chooseType}
      />
      <FormToggle
        label={t('qrcodes.required')}
        value={required}
        onValueChange={(on) => change({ required: on })}
      />
      {hasOptions && (
        <View style={styles.options}>
          <FieldLabel required={false} unfinished={written.length === 0}>
            {t('qrcodes.options')}
          </FieldLabel>
          {options.map((option, place) => {
            const n = place + 1;
            return (
              <View key={place} style={styles.option}>
                <InputShell focused={false} style={styles.input}>
                  <KitInput
                    value={option}
                    placeholder={t('qrcodes.optionN', { n })}
                    accessibilityLabel={t('qrcodes.optionN', { n })}
                    onChangeText={(typed) =>
                      change({ options: options.map((one, at) => (at === place ? typed : one)) })
                    }
                  />
                </InputShell>
                <IconButton
                  icon="close"
                  label={t('qrcodes.removeOptionN', { n })}
                  color={colors.red}
                  onPress={() => change({ options: options.filter((_, at) => at !== place) })}
                />
              </View>
            );
          })}
          <PrimaryAction
            icon="add"
            tone="ghost"
            label={t('qrcodes.addOption')}
            onPress={() => change({ options: [...options, ''] })}
          />
        </View>
      )}
    </FormModal>
  );
}

const styles = themedStyleSheet(() => ({
  options: { gap: 8 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  input: { flex: 1 },
}));
