import { useDeleteKpi } from '@/data/kpis/hooks';
import type { Kpi } from '@/data/kpis/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu, Alert, useApiErrorText } from '@/shell/uiKit';
import { confirmDeletion } from '@/ui/alerts/confirmDeletion';

interface Props {
  /** The menu is open while there is one. */
  kpi: Kpi | undefined;
  onClose: () => void;
  onEdit?: (kpi: Kpi) => void;
  mayDelete: boolean;
}

export function KpiMenu({ kpi, onClose, onEdit, mayDelete }: Props) {
  const { t } = useTranslation();
  const toText = useApiErrorText();
  const { mutateAsync: remove } = useDeleteKpi();
  const { id = '', name = '', sport = '', category = '' } = kpi ?? {};
  const askToDelete = () =>
    confirmDeletion(t('sports.deleteKpiTitle'), t('sports.deleteKpiMsg', { name }), () => {
      remove(id).catch((failure) => Alert.alert(t('sports.deleteKpiError'), toText(failure)));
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
