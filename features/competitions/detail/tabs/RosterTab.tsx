import { useCanAccessFeature } from '@/core/access/hooks';
import type { CompetitionRef } from '@/data/competitions/types';
import { useTranslation } from '@/i18n/useTranslation';
import { askFirst, IconButton, NoteLine } from '@/shell/uiKit';
import { colors } from '@/theme';

import { useCompetitionRoster, useRemovePlayer } from '../../hooks';
import type { CompetitionPlayer } from '../../records/people';
import { playerMeta } from '../playerMeta';
import { PersonRow } from './PersonRow';
import { TabCard } from './TabCard';

interface Props {
  at: CompetitionRef;
  /** How many players the competition has. */
  count: number;
  onAdd: () => void;
}

/** Who takes part. */
export function RosterTab({ at, count, onAdd }: Props) {
  const { t } = useTranslation();
  const mayAssign = useCanAccessFeature('competitions.assignPlayers');
  const roster = useCompetitionRoster(at, true);
  const { mutateAsync: remove } = useRemovePlayer(at);
  const players = roster.data?.assigned;
  const ineligible = roster.data?.ineligibleAssigned.length ?? 0;

  const askToRemove = ({ id, name }: CompetitionPlayer) =>
    askFirst({
      title: t('competitions.roster.removeTitle'),
      message: t('competitions.roster.removeBody', { name }),
      answer: t('common.remove'),
      failTitle: t('competitions.roster.removeError'),
      act: () => remove(id),
    });
  return (
    <TabCard
      icon="groups"
      title={t('competitions.tab.roster')}
      trailing={t('competitions.roster.count', { count: players?.length ?? count })}
      action={mayAssign && { icon: 'person_add', label: t('competitions.roster.addPlayers'), onPress: onAdd }}
      before={
        ineligible > 0 && (
          <NoteLine icon="warning_amber" tone="warning">
            {t('competitions.roster.ineligibleTitle', { count: ineligible })}
          </NoteLine>
        )
      }
      query={{ ...roster, data: players }}
      empty={t('competitions.roster.empty')}
    >
      {(player, index) => (
        <PersonRow
          key={player.noId ? `#${index}` : player.id}
          name={player.name}
          meta={playerMeta(player, t)}
          photoUrl={player.photoUrl}
        >
          {mayAssign && !player.noId && (
            <IconButton
              icon="close"
              label={t('competitions.roster.remove', { name: player.name })}
              onPress={() => askToRemove(player)}
              size={30}
              iconSize={17}
              color={colors.red}
              background={colors.tintRed}
            />
          )}
        </PersonRow>
      )}
    </TabCard>
  );
}
