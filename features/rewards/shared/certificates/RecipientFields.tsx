import type { ReactNode } from 'react';

import { useTeamRecipients } from '@/data/certificates/hooks';
import { useSportDetails, useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldPair, RecordsSelect } from '@/shell/uiKit';

import type { AwardEntries } from './CreateCertificateModal';

interface Props {
  values: AwardEntries;
  change: (changes: Partial<AwardEntries>) => void;
  /** A field beside the athletes. */
  children: ReactNode;
}

/** Who gets it: a sport, one of its teams, and athletes of that team. */
export function RecipientFields({ values: { sportId, teamId, athletes }, change, children }: Props) {
  const { t } = useTranslation();
  const sports = useSports();
  const teams = useSportDetails(sportId);
  const recipients = useTeamRecipients(teamId);
  const waiting = t('common.loading');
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
          onChange={(id) => change({ sportId: id, teamId: '', athletes: [] })}
        />
        <ChoiceSelect
          label={t('rewards.award.team')}
          placeholder={
            teams.isLoading ? waiting : t(sportId ? 'rewards.award.selectTeam' : 'rewards.award.sportFirst')
          }
          choices={(teams.data ?? []).map(({ coach, ...team }) => ({ ...team, detail: coach }))}
          query={teams}
          value={teamId}
          onChange={(id) => change({ teamId: id, athletes: [] })}
          disabled={sportId === ''}
        />
      </FieldPair>
      <FieldPair>
        <RecordsSelect
          long
          required
          label={t('rewards.award.athletes')}
          placeholder={
            recipients.isLoading
              ? waiting
              : t(teamId ? 'rewards.award.selectAthletes' : 'rewards.award.teamFirst')
          }
          disabled={teamId === ''}
          records={recipients.data ?? []}
          query={recipients}
          chosen={athletes.map(({ id }) => id)}
          onChange={(chosen) => change({ athletes: chosen })}
        />
        {children}
      </FieldPair>
    </>
  );
}
