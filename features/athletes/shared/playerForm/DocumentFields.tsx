import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Alert, askFirst, FormSection, Icon, IconChip, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';
import { IconButton } from '@/ui/base/IconButton';

import { attachDocuments } from './attachDocuments';
import type { ChangeEntries, PlayerEntries } from './entries';

interface Props {
  entries: PlayerEntries;
  change: ChangeEntries;
  /** The documents that the player has. */
  stored: readonly { id: string; title: string; noId?: true }[];
  onDelete?: (id: string) => void;
}

export function DocumentFields({ entries: { files }, change, stored, onDelete }: Props) {
  const { t } = useTranslation();

  async function attach() {
    try {
      const picked = await attachDocuments();
      if (picked.tooLarge) {
        Alert.alert(t('athletes.form.documentTooLargeTitle'), t('athletes.form.documentTooLarge'));
      }
      change({ files: [...files, ...picked.files] });
    } catch {
      Alert.alert(t('common.error'), t('common.tryAgain'));
    }
  }

  const askToDelete = (name: string, go: () => void) =>
    askFirst({
      title: t('athletes.documents.deleteTitle'),
      message: t('athletes.documents.deleteBody', { name }),
      act: go,
    });

  return (
    <>
      <FormSection
        icon="folder"
        title={t('athletes.form.documentsSection')}
        subtitle={t('athletes.form.documentsHint')}
      />
      <View style={styles.rows}>
        {stored.map(({ id, title, noId }) => (
          <DocumentRow
            key={id}
            icon="description"
            removeIcon="delete"
            title={title}
            onRemove={onDelete && !noId ? () => askToDelete(title, () => onDelete(id)) : undefined}
          />
        ))}
        {files.map((file) => (
          <DocumentRow
            key={file.uri}
            icon="upload_file"
            removeIcon="close"
            title={file.name ?? ''}
            onRemove={() => change({ files: files.filter((other) => other !== file) })}
          />
        ))}
        <Pressable
          onPress={attach}
          accessibilityRole="button"
          accessibilityLabel={t('athletes.form.addDocument')}
          style={({ pressed }) => [styles.attach, pressed && styles.pressed]}
        >
          <Icon name="attach_file" size={18} color={colors.brandInk} />
          <Text size="small" weight="bold" color={colors.brandInk}>
            {t('athletes.form.addDocument')}
          </Text>
        </Pressable>
      </View>
    </>
  );
}

interface RowProps {
  icon: IconName;
  removeIcon: IconName;
  title: string;
  onRemove?: () => void;
}

function DocumentRow({ icon, removeIcon, title, onRemove }: RowProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <IconChip name={icon} color={colors.brandInk} background={colors.tintNavy} />
      <Text size="small" weight="semibold" numberOfLines={1} ellipsizeMode="middle" style={styles.title}>
        {title}
      </Text>
      {onRemove && (
        <IconButton
          icon={removeIcon}
          iconSize={19}
          color={colors.red}
          label={t('athletes.form.removeDocument', { name: title })}
          onPress={onRemove}
        />
      )}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  rows: { gap: 8, marginTop: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    paddingStart: 9,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.lg,
  },
  title: { flex: 1 },
  attach: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: palette.borderStrong,
    borderRadius: radius.lg,
  },
  pressed: { opacity: 0.7 },
}));
