import { StyleSheet, View } from 'react-native';

import { useDeletePlayerDocument, usePlayerDocuments } from '@/data/player-documents/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { AddRowButton, Alert, askFirst, FormSection, ListedItem, QueryBoundary } from '@/shell/uiKit';

import { attachDocuments } from './attachDocuments';
import type { ChangeEntries, PlayerEntries } from './entries';

interface Props {
  entries: PlayerEntries;
  change: ChangeEntries;
  playerId: string;
}

/** What the club holds of a player's documents, and those that join them with the save. */
export function DocumentFields({ entries: { files }, change, playerId }: Props) {
  const { t } = useTranslation();
  const stored = usePlayerDocuments(playerId);
  const { mutateAsync: remove } = useDeletePlayerDocument(playerId);

  async function attach() {
    try {
      const picked = await attachDocuments();
      if (picked.tooLarge) {
        Alert.alert(t('athletes.form.documentTooLargeTitle'), t('athletes.form.documentTooLarge'));
      }
      change((now) => ({ files: [...now.files, ...picked.files] }));
    } catch {
      Alert.alert(t('common.error'), t('common.tryAgain'));
    }
  }

  const askToDelete = (name: string, id: string) =>
    askFirst({
      title: t('athletes.documents.deleteTitle'),
      message: t('athletes.documents.deleteBody', { name }),
      act: () => remove(id),
      failTitle: t('athletes.form.documentDeleteError'),
    });

  return (
    <>
      <FormSection
        icon="folder"
        title={t('athletes.form.documentsSection')}
        subtitle={t('athletes.form.documentsHint')}
      />
      <View style={styles.rows}>
        <QueryBoundary query={stored} compact loadingLabel={t('common.loading')}>
          {stored.data?.map(({ id, title, noId }) => (
            <ListedItem
              key={id}
              stored
              icon="description"
              text={title}
              removeLabel={t('athletes.form.removeDocument', { name: title })}
              onRemove={noId ? undefined : () => askToDelete(title, id)}
            />
          ))}
        </QueryBoundary>
        {files.map((file) => (
          <ListedItem
            key={file.uri}
            icon="upload_file"
            text={file.name ?? ''}
            removeLabel={t('athletes.form.removeDocument', { name: file.name ?? '' })}
            onRemove={() => change({ files: files.filter((other) => other !== file) })}
          />
        ))}
        <AddRowButton icon="attach_file" label={t('athletes.form.addDocument')} onPress={attach} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ rows: { gap: 8, marginTop: 12 } });
