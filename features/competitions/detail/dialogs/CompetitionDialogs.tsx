import { useCanAccessFeature } from '@/core/access/hooks';
import type { CompetitionRef } from '@/data/competitions/types';
import type { LockedCompetition } from '@/features/matches/shared/matchFields';
import { MatchModal } from '@/features/matches/shared/MatchModal';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/shell/uiKit';

import { CompetitionFormModal } from '../../form/CompetitionFormModal';
import type { Competition } from '../../records/competition';
import type { CompetitionWarnings } from '../../records/writes';
import type { Dialog, OpenDialog } from '../dialog';
import { listed } from '../listed';
import { AddPlayersModal } from './AddPlayersModal';
import { CoachesModal } from './CoachesModal';
import { PodiumModal } from './PodiumModal';

interface Props {
  /** Undefined until it is read. */
  competition: Competition | undefined;
  at: CompetitionRef;
  dialog: Dialog | undefined;
  open: OpenDialog;
  /** Shows the players. */
  onReview: () => void;
}

const NEW_MATCH = {};

/** Whatever opens over a competition. It stays when the page under it has trouble. */
export function CompetitionDialogs({ competition, at, dialog, open, onReview }: Props) {
  const mayAssign = useCanAccessFeature('competitions.assignPlayers');
  const mayAddMatches = useCanAccessFeature('matches.add');
  const tellWarnings = useWarnings(onReview);
  const close = () => open(undefined);
  const locked = competition && lockedFor(competition);
  return (
    <>
      <CompetitionFormModal
        form={dialog === 'edit' ? { competition: at } : undefined}
        onClose={close}
        onChanged={tellWarnings}
      />
      <AddPlayersModal
        visible={dialog === 'players'}
        at={at}
        name={competition?.name ?? ''}
        onClose={close}
      />
      <CoachesModal visible={dialog === 'coaches'} at={at} onClose={close} />
      <PodiumModal
        visible={dialog === 'podium'}
        at={at}
        onClose={close}
        onAssignPlayers={mayAssign ? () => open('players') : undefined}
        onLogMatch={locked && mayAddMatches ? () => open('match') : undefined}
      />
      {locked && (
        <MatchModal form={dialog === 'match' ? NEW_MATCH : undefined} competition={locked} onClose={close} />
      )}
    </>
  );
}

/** Matches are played for leagues and championships. */
function lockedFor({ type, id, name, sport }: Competition): LockedCompetition | undefined {
  if (!sport || type === 'Camp') return undefined;
  const kind = type === 'League' ? 'league' : 'championship';
  return { kind, id, name, sportId: sport.id, sportName: sport.name };
}

/** Tells what a change has left behind. Only players can be reviewed. */
function useWarnings(onReview: () => void) {
  const { t } = useTranslation();
  return ({ ineligible, staleKpis, strayDays }: CompetitionWarnings) => {
    const about = [
      ineligible.length > 0 &&
        listed(
          t('competitions.warnings.body'),
          ineligible.map(({ name, reason }) => reason || name),
        ),
      staleKpis.length > 0 && listed(t('contests.staleKpis'), staleKpis),
      strayDays.length > 0 && listed(t('contests.strayDays'), strayDays),
    ].filter((text) => text !== false);
    if (about.length === 0) return;
    const review = { text: t('competitions.warnings.review'), onPress: onReview };
    Alert.alert(t('competitions.warnings.title'), about.join('\n\n'), [
      ...(ineligible.length > 0 ? [review] : []),
      { text: t('common.close'), style: 'cancel' },
    ]);
  };
}
