import { useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { PlayerPicker } from '@/features/athletes/shared/people/PlayerPicker';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FormHint, FormSection } from '@/shell/uiKit';

import { useMatchChampionships, useMatchLeagues, usePlayersLookup, useTeamsBySport } from '../hooks';
import type { useRivalRegister } from '../rivals/hooks';
import { AddRival } from './AddRival';
import { CompetitionFields } from './CompetitionFields';
import { mayPlay, ofSport } from './matchFields';
import type { LockedCompetition, MatchFields } from './matchFields';

interface Props {
  fields: MatchFields;
  change: (changes: Partial<MatchFields>) => void;
  /** Those of the chosen sport. */
  rivals: ReturnType<typeof useRivalRegister>;
  locked?: LockedCompetition;
}

/** Who plays, against whom, and for what. */
export function SideFields({ fields, change, rivals, locked }: Props) {
  const { t } = useTranslation();
  const { stored, sportId, teamId, playerId, opponentId } = fields;
  const sports = useSports();
  // Where nobody is chosen yet, or the athlete has left the club, the sport tells who is asked for.
  const isPlayedAlone = sports.data?.find(({ id }) => id === sportId)?.type === 'Individual';
  const individual = fields.individual || (teamId === '' && isPlayedAlone);
  const teams = useTeamsBySport(individual ? '' : sportId);
  const athletes = usePlayersLookup(individual ? sportId : '');
  const athlete = athletes.data?.find(({ id }) => id === playerId)?.name ?? stored?.playerName ?? '';
  const leagues = useMatchLeagues(locked ? '' : sportId);
  const championships = useMatchChampionships(locked ? '' : sportId);

  const competition =
    leagues.data?.find(({ id }) => id === fields.leagueId) ??
    championships.data?.find(({ id }) => id === fields.championshipId);
  const orSportFirst = (placeholder: string) => (sportId ? placeholder : t('matches.selectSportFirst'));
  return (
    <>
      <FormSection icon="sports" title={t('matches.whoIsPlaying')} subtitle={t('matches.whoIsPlayingHint')} />
      <ChoiceSelect
        label={t('matches.sport')}
        placeholder={t('matches.selectSport')}
        choices={(sports.data ?? []).map(sportChoice)}
        query={sports}
        value={sportId}
        storedName={locked?.sportName ?? stored?.sport}
        onChange={(id) => change(ofSport(fields, id))}
        disabled={!!locked}
        hint={locked && t('matches.sportLockedHint')}
      />
      <CompetitionFields
        fields={fields}
        change={change}
        leagues={leagues}
        championships={championships}
        locked={locked}
      />
      {individual ? (
        <>
          <PlayerPicker
            whole
            label={t('matches.athlete')}
            placeholder={orSportFirst(t('matches.selectAthlete'))}
            emptyHint={orSportFirst(t('form.noOptions'))}
            people={athletes.data ?? []}
            query={athletes}
            value={playerId ? { id: playerId, name: athlete } : null}
            onChange={({ id }) => change({ playerId: id, individual: true })}
          />
          <FormHint>{t('matches.athleteHint')}</FormHint>
        </>
      ) : (
        <ChoiceSelect
          label={t('matches.team')}
          placeholder={orSportFirst(t('matches.selectTeam'))}
          choices={(teams.data ?? []).filter(({ id }) => !competition || mayPlay(competition, id))}
          query={teams}
          value={teamId}
          storedName={stored?.teamName}
          onChange={(id) => change({ teamId: id })}
        />
      )}
      <ChoiceSelect
        label={t('matches.rival')}
        placeholder={orSportFirst(t('matches.selectRival'))}
        choices={rivals.data ?? []}
        query={rivals}
        value={opponentId}
        storedName={stored?.opponent}
        onChange={(id) => change({ opponentId: id })}
      />
      <AddRival />
    </>
  );
}
