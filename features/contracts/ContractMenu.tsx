import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu, askFirst, failureMessage } from '@/shell/uiKit';

import { useDeleteContract } from './hooks';
import type { ContractForm } from './hooks';
import type { Contract } from './records';

interface Props {
  /** The menu is open while there is one. */
  contract: Contract | undefined;
  onClose: () => void;
  onOpenForm: (form: ContractForm) => void;
}

export function ContractMenu({ contract, onClose, onOpenForm }: Props) {
  const { t } = useTranslation();
  const { mutateAsync: remove } = useDeleteContract();
  if (!contract) return <ActionMenu visible={false} onClose={onClose} title="" actions={[]} />;
  const name = contract.memberName || '—';
  return (
    <ActionMenu
      visible
      onClose={onClose}
      title={name}
      subtitle={contract.title}
      subtitleIcon="description"
      avatar={{ name: contract.memberName }}
      actions={[
        {
          icon: 'edit',
          label: t('common.edit'),
          onPress: () => onOpenForm({ mode: 'edit', contract }),
        },
        {
          icon: 'autorenew',
          label: t('contracts.renew'),
          onPress: () => onOpenForm({ mode: 'renew', contract }),
        },
      ]}
      destructive={{
        label: t('common.delete'),
        onPress: () =>
          askFirst({
            title: t('contracts.deleteTitle'),
            message: t('contracts.deleteConfirm', { name }),
            act: () => remove(contract.id),
            failTitle: t('contracts.couldNotDelete'),
            failText: failureMessage,
          }),
      }}
    />
  );
}
