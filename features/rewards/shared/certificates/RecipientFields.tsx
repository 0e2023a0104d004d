import type { ReactNode } from 'react';

import type { useTeamRecipients } from '@/data/certificates/hooks';
import { useNamesakeFacts } from '@/data/lookups/namesakes';
import { byPerson } from '@/data/shared/options';
import { useSportDetails, useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { PLAYER_ROLE } from '@/data/users/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldPair, MultiSelectSearch, optionLabels } from '@/shell/uiKit';

import type { AwardEntries } from './CreateCertificateModal';

interface Props {
  values: AwardEntries;
  recipients: ReturnType<typeof useTeamRecipients>;
  change: (changes: Partial<AwardEntries>) => void;
  /** A field beside the athletes. */
  children: ReactNode;
}

/** Who gets it: a sport, one of its teams, and athletes of that team. */
export function RecipientFields({ values, recipients, change, children }: Props) {
  const { t } = useTranslation();
  const { sportId, teamId, athleteIds } = values;
  const sports = useSports();
  const teams = useSportDetails(sportId);
  const team = recipients.data ?? [];
  const athletes = useNamesakeFacts(team, team, PLAYER_ROLE);
  return (
    <>
      <FieldPair>
        <ChoiceSelect
          long
          label={t('rewards.award.sport')}
          placeholder={t('rewards.award.selectSport')}
          choices={(sports.data ?? []).map(sportChoice)}
          query={sports}
          value={sportId}
          onChange={(id) => change({ sportId: id, teamId: '', athleteIds: [] })}
        />
        <ChoiceSelect
          long
          label={t('rewards.award.team')}
          placeholder={t(sportId ? 'rewards.award.selectTeam' : 'rewards.award.sportFirst')}
          choices={(teams.data ?? []).map(({ coach, ...team }) => ({ ...team, detail: coach }))}
          query={teams}
          value={teamId}
          onChange={(id) => change({ teamId: id, athleteIds: [] })}
          disabled={sportId === ''}
        />
      </FieldPair>
      <FieldPair>
        <MultiSelectSearch
          required
          label={t('rewards.award.athletes')}
          placeholder={t('rewards.award.selectAthletes')}
          disabled={teamId === ''}
          disabledHint={t('rewards.award.teamFirst')}
          options={optionLabels(athletes, byPerson).options}
          query={recipients}
          values={athleteIds}
          onChange={(ids) => change({ athleteIds: ids })}
        />
        {children}
      </FieldPair>
    </>
  );
}
