import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Alert, askFirst, FormSection } from '@/shell/uiKit';
import { AddButton } from '@/ui/form/field/AddButton';
import { ListedItem } from '@/ui/form/field/ListedItem';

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
          <ListedItem
            key={id}
            stored
            icon="description"
            text={title}
            removeLabel={t('athletes.form.removeDocument', { name: title })}
            onRemove={onDelete && !noId ? () => askToDelete(title, () => onDelete(id)) : undefined}
          />
        ))}
        {files.map((file) => (
          <ListedItem
            key={file.uri}
            icon="upload_file"
            text={file.name ?? ''}
            removeLabel={t('athletes.form.removeDocument', { name: file.name ?? '' })}
            onRemove={() => change({ files: files.filter((other) => other !== file) })}
          />
        ))}
        <AddButton icon="attach_file" label={t('athletes.form.addDocument')} onPress={attach} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ rows: { gap: 8, marginTop: 12 } });
