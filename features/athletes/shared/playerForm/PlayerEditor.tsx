import { useDeletePlayerDocument, usePlayerDocuments } from '@/data/player-documents/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, useApiErrorText } from '@/shell/uiKit';

import { PlayerFormModal } from './PlayerFormModal';

interface Props {
  /** Empty while nobody is edited. */
  playerId: string;
  onClose: () => void;
}

/** The form of a player who is in the club already, from reading the record to saving it. */
export function PlayerEditor({ playerId, onClose }: Props) {
  const { t } = useTranslation();
  const errorText = useApiErrorText();
  const documents = usePlayerDocuments(playerId);
  const removeDocument = useDeletePlayerDocument(playerId);
  return (
    <PlayerFormModal
      playerId={playerId}
      onClose={onClose}
      documents={documents.data}
      onDeleteDocument={(documentId) =>
        removeDocument
          .mutateAsync(documentId)
          .catch((failure) => Alert.alert(t('athletes.form.documentDeleteError'), errorText(failure)))
      }
    />
  );
}
