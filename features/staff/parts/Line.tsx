import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { IconAction } from './ProfileReadOnly';

interface Props {
  /** What marks its kind, or a face. */
  mark: ReactNode;
  title: string;
  detail?: string;
  /** Under both. */
  foot?: ReactNode;
  /** At its end. */
  children?: ReactNode;
}

/** An entry of a card: a degree, a contact, a device. */
export function Line({ mark, title, detail, foot, children }: Props) {
  return (
    <View style={styles.line}>
      {mark}
      <View style={styles.words}>
        <Text weight="extrabold">{title}</Text>
        {detail && (
          <Text size="small" color={colors.muted}>
            {detail}
          </Text>
        )}
        {foot}
      </View>
      {children}
    </View>
  );
}

interface ActionsProps {
  /** The entry, for those who hear it. */
  name: string;
  onEdit: () => void;
  onDelete: () => void;
}

export function LineActions({ name, onEdit, onDelete }: ActionsProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.actions}>
      <IconAction icon="edit" label={t('members.profile.editValue', { value: name })} onPress={onEdit} />
      <IconAction
        danger
        icon="delete"
        label={t('members.profile.deleteValue', { value: name })}
        onPress={onDelete}
      />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 11, minHeight: 44 },
  words: { flex: 1, gap: 2 },
  actions: { flexDirection: 'row', gap: 12 },
}));
