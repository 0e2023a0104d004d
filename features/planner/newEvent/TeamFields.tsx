import { useSportDetails, useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldPair } from '@/shell/uiKit';

import type { EventEntries } from './entries';

interface Props {
  entries: EventEntries;
  change: (changes: Partial<EventEntries>) => void;
}

/** Whose event it is. */
export function TeamFields({ entries: { sportId, teamId }, change }: Props) {
  const { t } = useTranslation();
  const sports = useSports();
  const teams = useSportDetails(sportId);
  return (
    <FieldPair>
      <ChoiceSelect
        label={t('planner.sport')}
        placeholder={t('planner.selectSport')}
        choices={(sports.data ?? []).map(sportChoice)}
        query={sports}
        value={sportId}
        onChange={(id) => change({ sportId: id, teamId: '' })}
      />
      <ChoiceSelect
        label={t('planner.team')}
        placeholder={t(sportId ? 'planner.selectTeam' : 'planner.selectSportFirst')}
        choices={teams.data ?? []}
        query={teams}
        value={teamId}
        onChange={(id) => change({ teamId: id })}
      />
    </FieldPair>
  );
}
