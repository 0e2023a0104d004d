import { useTeamsBySport } from '@/data/lookups/hooks';
import { useSports } from '@/data/sports/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, DateField, FieldPair, FilterCard, FormTextInput, RecordsSelect } from '@/shell/uiKit';

import { scopeWord } from '../words';
import { NOT_NARROWED } from './calls';
import type { LeaderboardFilters } from './calls';
import { useAchievementCategories } from './hooks';
import type { LeaderboardKind } from './records';

interface Props {
  kind: LeaderboardKind;
  filters: LeaderboardFilters;
  onChange: (changes: Partial<LeaderboardFilters>) => void;
}

export function BoardFilterCard(props: Props) {
  const { t } = useTranslation();
  const chosen = Object.entries(props.filters).flatMap(([name, value]) => (name === 'search' ? [] : value));
  return (
    <FilterCard
      title={t('rewards.filters')}
      clearA11yLabel={t('rewards.clearFilters')}
      count={chosen.filter(Boolean).length}
      onClear={() => props.onChange(NOT_NARROWED)}
    >
      <Fields {...props} />
    </FilterCard>
  );
}

/** What there is to choose from is read when the panel is opened. */
function Fields({ kind, filters, onChange }: Props) {
  const { t } = useTranslation();
  const byTeam = kind === 'players' || kind === 'coaches';
  const sports = useSports();
  const teams = useTeamsBySport(filters.sports.map(Number), byTeam);
  const categories = useAchievementCategories(kind === 'coaches');
  return (
    <>
      {kind !== 'sports' && (
        <RecordsSelect
          required={false}
          label={t('rewards.sections.sports')}
          placeholder={t('rewards.allSports')}
          records={sports.data ?? []}
          query={sports}
          detailOf={({ branch }) => branch}
          chosen={filters.sports}
          onChange={(chosen) => onChange({ sports: chosen.map(({ id }) => id), teams: [] })}
        />
      )}
      {byTeam && (
        <RecordsSelect
          required={false}
          label={t('rewards.sections.teams')}
          placeholder={t(
            filters.sports.length === 0
              ? 'rewards.pickSport'
              : teams.isLoading
                ? 'rewards.loadingTeams'
                : 'rewards.allTeams',
          )}
          records={(teams.data ?? []).map(({ id, name }) => ({ id: String(id), name }))}
          query={teams}
          chosen={filters.teams}
          onChange={(chosen) => onChange({ teams: chosen.map(({ id }) => id) })}
        />
      )}
      {kind === 'coaches' && (
        <ChoiceSelect
          required={false}
          label={t('rewards.achievementCategory')}
          placeholder={t(categories.isLoading ? 'rewards.loadingCategories' : 'rewards.allCategories')}
          choices={(categories.data ?? []).map(({ id, name }) => ({ id, name: scopeWord(name, t) }))}
          query={categories}
          value={filters.achievement_category}
          onChange={(id) => onChange({ achievement_category: id })}
        />
      )}
      {kind === 'sports' && (
        <FieldPair>
          <FormTextInput
            required={false}
            label={t('rewards.minPoints')}
            placeholder="0"
            keyboardType="number-pad"
            value={filters.min_points}
            onChangeText={(text) => onChange({ min_points: text })}
          />
          <FormTextInput
            required={false}
            label={t('rewards.maxPoints')}
            placeholder="—"
            keyboardType="number-pad"
            value={filters.max_points}
            onChangeText={(text) => onChange({ max_points: text })}
          />
        </FieldPair>
      )}
      <FieldPair>
        <DateField
          compact
          required={false}
          label={t('rewards.fromDate')}
          maxDate={filters.to_date || undefined}
          value={filters.from_date}
          onChange={(date) => onChange({ from_date: date })}
        />
        <DateField
          compact
          required={false}
          label={t('rewards.toDate')}
          minDate={filters.from_date || undefined}
          value={filters.to_date}
          onChange={(date) => onChange({ to_date: date })}
        />
      </FieldPair>
    </>
  );
}
