import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Icon, IconButton, Pill, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { useReadOnly } from './ProfileReadOnly';

interface Props {
  label: string;
  tone: 'brand' | 'accent';
  /** Absent for a row that can't be changed. */
  actions?: { edit: () => void; remove: () => void };
}

/** A word of a list. A tap edits it, the cross takes it away. */
export function EditablePill({ label, tone, actions }: Props) {
  const { t } = useTranslation();
  const isAccent = tone === 'accent';
  const color = isAccent ? colors.accentInk : colors.brandInk;
  const background = isAccent ? colors.tintGold : colors.tintNavy;
  if (useReadOnly() || !actions) return <Pill label={label} color={color} background={background} />;
  return (
    <View style={[styles.pill, { backgroundColor: background }]}>
      <Pressable
        onPress={actions.edit}
        accessibilityRole="button"
        accessibilityLabel={t('members.profile.editValue', { value: label })}
        style={({ pressed }) => [styles.word, pressed && styles.pressed]}
      >
        <Text size="small" weight="bold" color={color} style={styles.label}>
          {label}
        </Text>
        <Icon name="edit" size={14} color={color} />
      </Pressable>
      <IconButton
        icon="close"
        label={t('members.profile.deleteValue', { value: label })}
        onPress={actions.remove}
        size={36}
        iconSize={16}
        color={colors.red}
      />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  pill: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', borderRadius: radius.pill },
  word: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingStart: 14,
    paddingEnd: 4,
  },
  label: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
}));
