import { useDeletePlayerDocument, usePlayerDocuments } from '@/data/player-documents/hooks';
import { getPlayerFormValues } from '@/data/player-profile/calls';
import { useUpdatePlayerProfile } from '@/data/player-profile/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, useApiErrorText } from '@/shell/uiKit';
import { useFormSave } from '@/ui/form/useFormSave';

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
  const failTitle = t('athletes.updateErrorTitle');
  const { save, close, isSaving } = useFormSave(useUpdatePlayerProfile(), failTitle, onClose, errorText);
  const removeDocument = useDeletePlayerDocument();
  return (
    <PlayerFormModal
      visible={playerId !== ''}
      onClose={close}
      read={() => getPlayerFormValues(playerId)}
      submitting={isSaving}
      onSave={(values) => save({ ...values, playerId })}
      documents={documents.data}
      onDeleteDocument={(documentId) =>
        removeDocument
          .mutateAsync({ playerId, documentId })
          .catch((failure) => Alert.alert(t('athletes.form.documentDeleteError'), errorText(failure)))
      }
    />
  );
}
