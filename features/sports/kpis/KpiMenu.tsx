import { useDeleteKpi } from '@/data/kpis/hooks';
import type { Kpi } from '@/data/kpis/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu, askFirst } from '@/shell/uiKit';

interface Props {
  /** The menu is open while there is one. */
  kpi: Kpi | undefined;
  onClose: () => void;
  onEdit?: (kpi: Kpi) => void;
  mayDelete: boolean;
}

export function KpiMenu({ kpi, onClose, onEdit, mayDelete }: Props) {
  const { t } = useTranslation();
  const { mutateAsync: remove } = useDeleteKpi();
  const { id = '', name = '', sport = '', category = '' } = kpi ?? {};
  const askToDelete = () =>
    askFirst({
      title: t('sports.deleteKpiTitle'),
      message: t('sports.deleteKpiMsg', { name }),
      act: () => remove(id),
      failTitle: t('sports.deleteKpiError'),
    });
  return (
    <ActionMenu
      visible={kpi !== undefined}
      onClose={onClose}
      title={name}
      subtitle={category || sport}
      icon="leaderboard"
      actions={
        onEdit ? [{ label: t('sports.editKpi'), icon: 'edit', onPress: () => kpi && onEdit(kpi) }] : []
      }
      destructive={mayDelete ? { label: t('sports.deleteKpi'), onPress: askToDelete } : undefined}
    />
  );
}
