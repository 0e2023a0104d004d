import { useDayNow } from '@/core/dates/useToday';
import { useDoctorSpecialities } from '@/data/lookups/hooks';
import { afterTick, idsOf } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, DateField, RecordsSelect } from '@/shell/uiKit';

import { GenderField } from '../form/GenderField';
import { ChildrenField } from './ChildrenField';
import { isOneEach } from './entries';
import type { ChangeUser, UserEntries } from './entries';
import type { RoleChoice } from './useRoleChoice';

interface Props {
  entries: UserEntries;
  change: ChangeUser;
  choice: RoleChoice;
}

/** What an account has by its role: the sports and teams of a coach, the children of a parent. */
export function RoleFields({ entries, change, choice }: Props) {
  const { t } = useTranslation();
  const today = useDayNow();
  const { needs } = choice;
  return (
    <>
      {needs.player && !entries.stored && (
        <>
          <DateField
            label={t('members.birthdate')}
            maxDate={today}
            value={entries.dateOfBirth}
            onChange={(dateOfBirth) => change({ dateOfBirth })}
          />
          <GenderField required value={entries.gender} onChange={(gender) => change({ gender })} />
        </>
      )}
      {needs.sports !== 'none' && <SportsField entries={entries} change={change} choice={choice} />}
      {needs.speciality && <SpecialityField entries={entries} change={change} />}
      {needs.teams && <TeamsField entries={entries} change={change} choice={choice} />}
      {needs.children && (
        <ChildrenField chosen={entries.players} onChange={(players) => change({ players })} />
      )}
    </>
  );
}

const branchOf = (sport: NamedOption & { branch?: string }) => sport.branch ?? '';
const sportOf = (team: NamedOption & { sportName?: string }) => team.sportName ?? '';

function SportsField({ entries, change, choice }: Props) {
  const { t } = useTranslation();
  const { stored, sports } = entries;
  if (choice.needs.sports === 'many') {
    return (
      <RecordsSelect
        required={!choice.needs.speciality}
        label={t('members.sports')}
        placeholder={t('members.selectSports')}
        records={choice.sports}
        query={choice.sportList}
        detailOf={branchOf}
        chosen={idsOf(sports)}
        onChange={(chosen) => change({ sports: afterTick(stored?.sports, chosen) })}
      />
    );
  }
  // Somebody may have more sports than the one that can be chosen here. They stay until another is.
  const [first, ...others] = sports;
  const value = others.length > 0 ? 'several' : (first?.id ?? '');
  return (
    <ChoiceSelect
      label={t('members.sport')}
      placeholder={t('members.selectSport')}
      choices={choice.sports.map((sport) => ({ ...sport, detail: branchOf(sport) }))}
      query={choice.sportList}
      value={isOneEach(entries) ? '' : value}
      storedName={listed(sports.map(({ name }) => name))}
      onChange={(id) => change({ sports: choice.sports.filter((sport) => sport.id === id) })}
    />
  );
}

function SpecialityField({ entries: { stored, specialityId }, change }: Omit<Props, 'choice'>) {
  const { t } = useTranslation();
  const specialities = useDoctorSpecialities();
  return (
    <ChoiceSelect
      label={t('members.speciality')}
      placeholder={t(specialities.isLoading ? 'members.loadingSpecialities' : 'members.selectSpeciality')}
      choices={(specialities.data ?? []).map(({ id, name }) => ({ id: String(id), name }))}
      query={specialities}
      value={specialityId || (stored?.specialityName ?? '')}
      storedName={stored?.specialityName}
      onChange={(id) => change({ specialityId: id })}
    />
  );
}

function TeamsField({ entries: { stored, sports }, change, choice }: Props) {
  const { t } = useTranslation();
  const { lists, teams, offeredTeams } = choice;
  const coming = lists.isLoading ? 'members.loadingTeams' : 'members.selectTeams';
  return (
    <RecordsSelect
      required
      label={t('members.teams')}
      placeholder={t(sports.length === 0 ? 'members.selectSportFirst' : coming)}
      records={offeredTeams}
      query={lists}
      detailOf={sportOf}
      chosen={idsOf(teams)}
      onChange={(chosen) => change({ teams: afterTick(stored?.teams, chosen) })}
    />
  );
}
