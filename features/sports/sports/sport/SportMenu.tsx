import type { Sport } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu, Alert, useApiErrorText } from '@/shell/uiKit';
import { confirmDeletion } from '@/ui/alerts/confirmDeletion';

import { useDeleteSport } from '../hooks';

interface Props {
  visible: boolean;
  sport: Sport;
  onClose: () => void;
  onEdit?: () => void;
  mayDelete: boolean;
}

export function SportMenu({ visible, sport, onClose, onEdit, mayDelete }: Props) {
  const { t } = useTranslation();
  const toText = useApiErrorText();
  const { mutateAsync: remove } = useDeleteSport();
  const { id, name, teams } = sport;
  const askToDelete = () =>
    confirmDeletion(t('sports.deleteSportTitle'), t('sports.deleteSportMsg', { name }), () => {
      remove(id).catch((failure) => Alert.alert(t('sports.deleteSportError'), toText(failure)));
    });
  return (
    <ActionMenu
      visible={visible}
      onClose={onClose}
      title={name}
      subtitle={t('sports.teamsCount', { count: teams })}
      icon="fitness_center"
      actions={onEdit ? [{ label: t('sports.editSport'), icon: 'edit', onPress: onEdit }] : []}
      destructive={mayDelete ? { label: t('sports.deleteSport'), onPress: askToDelete } : undefined}
    />
  );
}
