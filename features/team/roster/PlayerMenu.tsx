import type { TeamPerson } from '@/data/teams/records';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu } from '@/shell/uiKit';
import type { SheetAction } from '@/shell/uiKit';

type Act = (player: TeamPerson) => void;

interface Props {
  /** The menu is open while there is one. */
  player: TeamPerson | undefined;
  onClose: () => void;
  onEditStatus?: Act;
  onCaptain: Act;
  onUnassign?: Act;
}

export function PlayerMenu({ player, onClose, onEditStatus, onCaptain, onUnassign }: Props) {
  const { t } = useTranslation();
  const { name = '', statuses = [], imageUrl, isCaptain = false } = player ?? {};
  const on = (act: Act) => () => player && act(player);

  const actions: SheetAction[] = [
    {
      label: t(isCaptain ? 'sports.teamDetail.removeCaptain' : 'sports.teamDetail.makeCaptain'),
      icon: 'star',
      tone: 'warning',
      onPress: on(onCaptain),
    },
  ];
  if (onEditStatus) {
    actions.unshift({ label: t('sports.teamDetail.editStatus'), icon: 'edit', onPress: on(onEditStatus) });
  }
  return (
    <ActionMenu
      visible={player !== undefined}
      onClose={onClose}
      title={name}
      subtitle={inOneLine(statuses.map((status) => t.code('athletes.playerStatus', status)))}
      avatar={{ name, uri: imageUrl }}
      status={isCaptain ? { label: t('sports.teamDetail.captain'), tone: 'warning' } : undefined}
      actions={actions}
      destructive={
        onUnassign && {
          label: t('sports.teamDetail.unassignFromTeam'),
          icon: 'person_remove',
          onPress: on(onUnassign),
        }
      }
    />
  );
}
