import type { useTeamsByCoach } from '@/data/evaluations/coachTeams';
import type { NamedOption } from '@/data/shared/options';
import { useTranslation } from '@/i18n/useTranslation';
import { FormHint, RecordsSelect, useApiErrorText } from '@/shell/uiKit';

interface Props {
  hasCoach: boolean;
  /** Those of the coach. */
  teams: ReturnType<typeof useTeamsByCoach>;
  chosen: readonly string[];
  stored?: readonly NamedOption[];
  onChange: (chosen: string[]) => void;
}

export function CoachTeamsField({ hasCoach, teams, chosen, stored, onChange }: Props) {
  const { t } = useTranslation();
  const errorText = useApiErrorText();
  return (
    <>
      <RecordsSelect
        required
        label={t('coachEvaluations.form.teams')}
        placeholder={t(`coachEvaluations.form.${hasCoach ? 'teamsPlaceholder' : 'teamsPickCoach'}`)}
        disabled={!hasCoach}
        records={teams.data ?? []}
        query={teams}
        error={teams.isError && !teams.data ? errorText(teams.error) : undefined}
        chosen={chosen}
        stored={stored}
        onChange={(records) => onChange(records.map(({ id }) => id))}
      />
      {hasCoach && teams.data?.length === 0 && (
        <FormHint tone="error">{t('coachEvaluations.form.noTeamsForCoach')}</FormHint>
      )}
    </>
  );
}
