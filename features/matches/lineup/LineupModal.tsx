import { useTranslation } from '@/i18n/useTranslation';
import { Alert, FormHint, FormModal, useApiErrorText, useFormSave, useFormValues } from '@/shell/uiKit';

import { getLineup, getLineupPool, getMatch } from '../calls';
import { useSaveLineup } from '../hooks';
import { LineupRemoveHasStatsError } from '../records/lineup';
import type { LineupPlayer, LineupRole, LineupStatsPlayer } from '../records/lineup';
import { supportsLineup } from '../records/match';
import type { Match } from '../records/match';
import { LineupFields } from './LineupFields';

interface Props {
  /** The form is open while there is one. */
  match: Match | undefined;
  onClose: () => void;
}

export interface LineupChoice {
  /** Those who may be chosen, then those who were and may no more. */
  players: LineupPlayer[];
  /** By the player's id; nobody else is in the match. */
  roles: Record<string, LineupRole>;
  /** The ids as they stand in the line-up, whose order isn't that of their numbers. */
  order: string[];
  isFirst: boolean;
}

const NOBODY: LineupChoice = { players: [], roles: {}, order: [], isFirst: true };

/** Who starts, and who sits on the bench. */
export function LineupModal({ match, onClose }: Props) {
  const { t } = useTranslation();
  const hasTeam = match !== undefined && supportsLineup(match);
  const form = useFormValues(match !== undefined, NOBODY, hasTeam ? () => readLineup(match) : 'new');
  const { roles, order, isFirst } = form.values;
  const saveLineup = useSaveLineup();
  const saving = useFormSave(form, t('matches.saveLineupError'), onClose, { textOf: useApiErrorText() });

  const idsOf = (wanted: LineupRole) =>
    [...new Set([...order, ...Object.keys(roles)])].filter((id) => roles[id] === wanted);
  const submit = (removesStats: boolean) => {
    if (!match) return;
    const lineup = { primary: idsOf('primary'), substitute: idsOf('substitute') };
    saving.send(saveLineup, { matchId: match.id, lineup, isFirst, removesStats }, undefined, (failure) => {
      const isQuestion = failure instanceof LineupRemoveHasStatsError;
      if (isQuestion) askToRemove(failure.players);
      return isQuestion;
    });
  };
  const askToRemove = (players: LineupStatsPlayer[]) => {
    const lines = players.map(({ name, goals, assists, yellowCards: yellow, redCards: red }) =>
      t('matches.removeStatsPlayer', {
        name,
        goals: t('matches.goalCount', { count: goals }),
        assists: t('matches.assistCount', { count: assists }),
        yellow,
        red,
      }),
    );
    Alert.alert(t('matches.removeStatsTitle'), [t('matches.removeStatsBody'), ...lines].join('\n\n'), [
      { text: t('common.cancel'), style: 'cancel' },
      { text: t('matches.removeStatsConfirm'), style: 'destructive', onPress: () => submit(true) },
    ]);
  };
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() => submit(false)}
      icon="groups"
      eyebrow={t('matches.eyebrow')}
      title={t('matches.lineupTitle')}
      subtitle={t('matches.lineupSubtitle', { title: match?.title ?? '' })}
      submitLabel={t('matches.saveLineup')}
      submittingLabel={t('matches.saving')}
      canSubmit={hasTeam}
    >
      {hasTeam ? (
        <LineupFields {...form.values} onChange={(changed) => form.change({ roles: changed })} />
      ) : (
        <FormHint>{t('matches.individualNoLineupHint')}</FormHint>
      )}
    </FormModal>
  );
}

async function readLineup(listed: Match): Promise<LineupChoice> {
  const [match, lineup, pool] = await Promise.all([
    getMatch(listed),
    getLineup(listed.id),
    getLineupPool(listed.id),
  ]);
  const known = new Set(pool.map((player) => player.id));
  const rolesOf = (players: LineupPlayer[]) =>
    players.flatMap(({ id, noId, role }) => (role && !noId ? [[id, role] as const] : []));
  return {
    players: [...pool, ...lineup.filter((player) => !known.has(player.id))],
    // Whoever is named by the match alone would be lost with the next save.
    roles: Object.fromEntries([
      ...rolesOf(pool),
      ...match.primaryIds.map((id) => [id, 'primary'] as const),
      ...match.substituteIds.map((id) => [id, 'substitute'] as const),
      ...rolesOf(lineup),
    ]),
    order: lineup.map((player) => player.id),
    isFirst: lineup.length + match.primaryCount + match.substituteCount === 0,
  };
}
