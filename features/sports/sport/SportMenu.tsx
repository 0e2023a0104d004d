import type { Sport } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu, askFirst } from '@/shell/uiKit';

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
  const { mutateAsync: remove } = useDeleteSport();
  const { id, name, teams } = sport;
  const askToDelete = () =>
    askFirst({
      title: t('sports.deleteSportTitle'),
      message: t('sports.deleteSportMsg', { name }),
      act: () => remove(id),
      failTitle: t('sports.deleteSportError'),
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
