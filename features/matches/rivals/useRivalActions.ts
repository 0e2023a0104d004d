import { useCanAccessFeature } from '@/core/access/hooks';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, apiErrorText, askFirst, tellFailure } from '@/shell/uiKit';
import type { SheetAction } from '@/shell/uiKit';

import { useDeleteRival, useReactivateRival } from './hooks';
import type { RivalDeleteResult, RivalStanding } from './records';

/** What the user may do with a rival: the same in its menu and in its sheet. */
export function useRivalActions(onEdit: (rival: RivalStanding) => void) {
  const { t } = useTranslation();
  const mayEdit = useCanAccessFeature('rivals.edit');
  const mayDelete = useCanAccessFeature('rivals.delete');
  const { mutateAsync: remove } = useDeleteRival();
  const { mutateAsync: reactivate } = useReactivateRival();

  const bringBack = ({ id }: RivalStanding) =>
    reactivate(id).catch((failure: unknown) =>
      tellFailure(t('errors.saveFailedTitle'), failure, apiErrorText),
    );
  const askToRemove = ({ id, name, ...rival }: RivalStanding) => {
    const retires = hasHistory(rival);
    askFirst({
      title: t(retires ? 'rivals.retireTitle' : 'rivals.deleteTitle'),
      message: t(retires ? 'rivals.retireMessage' : 'rivals.deleteMessage', { name }),
      answer: t(retires ? 'rivals.retire' : 'common.delete'),
      // The club decides, and may know of a match that this phone doesn't.
      act: async () => tellRemoval(name, await remove(id), t),
    });
  };

  const actionsFor = (rival: RivalStanding | undefined) => {
    if (!rival || rival.noId) return {};
    const edit: SheetAction = {
      label: t('common.edit'),
      icon: 'edit',
      subtitle: t('rivals.editSubtitle'),
      onPress: () => onEdit(rival),
    };
    const back: SheetAction = {
      label: t('rivals.reactivate'),
      icon: 'restart_alt',
      subtitle: t('rivals.reactivateHint'),
      onPress: () => bringBack(rival),
    };
    const removal = {
      label: t(hasHistory(rival) ? 'rivals.retire' : 'common.delete'),
      icon: hasHistory(rival) ? ('archive' as const) : ('delete' as const),
      onPress: () => askToRemove(rival),
    };
    return {
      edit: mayEdit ? edit : undefined,
      reactivate: mayDelete && !rival.isActive ? back : undefined,
      remove: mayDelete && rival.isActive ? removal : undefined,
    };
  };
  return { actionsFor, mayAct: mayEdit || mayDelete };
}

const hasHistory = ({ played, scheduled }: Pick<RivalStanding, 'played' | 'scheduled'>) =>
  played > 0 || scheduled > 0;

function tellRemoval(name: string, { deleted, matches }: RivalDeleteResult, t: Translate) {
  if (deleted) Alert.alert(t('rivals.deletedTitle'), t('rivals.deletedMessage', { name }));
  else Alert.alert(t('rivals.retiredTitle'), t('rivals.retiredMessage', { name, count: matches }));
}
