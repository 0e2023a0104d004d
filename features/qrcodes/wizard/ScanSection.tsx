import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { NoteLine, SwitchPicture, Text } from '@/shell/uiKit';
import { colors, radius, spacing, themedStyleSheet } from '@/theme';

import type { QrField } from '../records/form';
import { DynamicFieldsEditor } from './DynamicFieldsEditor';

interface Props {
  title: string;
  subtitle: string;
  toggleLabel: string;
  enabled: boolean;
  onToggle: (enabled: boolean) => void;
  fields: QrField[];
  onChangeFields: (fields: QrField[]) => void;
}

/** What is asked on one side of the scan. Switched off, it keeps its questions. */
export function ScanSection(props: Props) {
  const { title, subtitle, toggleLabel, enabled, onToggle, fields, onChangeFields } = props;
  const { t } = useTranslation();
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <View style={styles.words}>
          <Text accessibilityRole="header" size="title" weight="extrabold">
            {title}
          </Text>
          <Text size="small" color={colors.muted}>
            {subtitle}
          </Text>
        </View>
        <Pressable
          onPress={() => onToggle(!enabled)}
          accessibilityRole="switch"
          accessibilityLabel={toggleLabel}
          aria-checked={enabled}
          style={styles.toggle}
        >
          <Text align="center" size="caption" weight="bold" color={colors.inkSoft}>
            {toggleLabel}
          </Text>
          <SwitchPicture value={enabled} />
        </Pressable>
      </View>
      {enabled ? (
        <DynamicFieldsEditor fields={fields} onChange={onChangeFields} />
      ) : (
        <NoteLine>{t('qrcodes.enableSectionHint')}</NoteLine>
      )}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  section: {
    gap: 12,
    marginTop: spacing.lg,
    padding: 14,
    borderWidth: 1,
    borderColor: palette.borderSoft,
    borderRadius: radius.xl,
  },
  head: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 4 },
  toggle: { alignItems: 'center', gap: 6, width: 96, borderRadius: radius.sm },
}));
