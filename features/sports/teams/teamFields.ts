import { idOfName } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { writtenName } from '@/data/shared/rows';
import type { TeamInput } from '@/data/teams/calls';
import { classificationIdOf, TEAM_CLASSIFICATIONS } from '@/data/teams/choices';
import type { AttendancePer } from '@/data/teams/choices';
import type { TeamDetail } from '@/data/teams/records';
import { isGiven, isKept } from '@/shell/uiKit';
import type { Edited, PickedPhoto } from '@/shell/uiKit';

/** What the form of a team holds; texts and ids are empty until they are given. */
export interface TeamFields {
  /** The team that is edited, as it was read. */
  stored?: TeamDetail;
  image: PickedPhoto | null;
  name: string;
  sportId: string;
  gender: string;
  attendancePer: AttendancePer | '';
  fromAge: string;
  toAge: string;
  branchId: string;
  classificationId: string;
  location: string;
  kpiIds: string[];
}

export const NEW_TEAM: TeamFields = {
  image: null,
  name: '',
  sportId: '',
  gender: '',
  attendancePer: '',
  fromAge: '',
  toAge: '',
  branchId: '',
  classificationId: '',
  location: '',
  kpiIds: [],
};

export const fieldsOf = (team: TeamDetail): TeamFields => ({
  stored: team,
  image: null,
  name: writtenName(team.name),
  sportId: team.sportId,
  gender: team.gender,
  attendancePer: team.attendancePer,
  fromAge: team.fromAge,
  toAge: team.toAge,
  branchId: team.branchId,
  classificationId: classificationIdOf(team),
  location: team.location,
  kpiIds: team.kpis.map(({ id }) => id),
});

/** Some clubs tell a team's sport and branch by their names alone, which may stand where the ids do. */
export function withNamed(
  fields: TeamFields,
  sports: readonly NamedOption[],
  branches: readonly NamedOption[],
): TeamFields {
  const { sport = '', branch = '' } = fields.stored ?? {};
  const isNamed = !fields.sportId || fields.sportId === sport;
  return {
    ...fields,
    sportId: isNamed ? (idOfName(sports, sport) ?? '') : fields.sportId,
    branchId: fields.branchId || (idOfName(branches, branch) ?? ''),
  };
}

/** The club may have given a team's classification an id of its own. */
export const classificationsOf = (team?: TeamDetail) =>
  TEAM_CLASSIFICATIONS.map(({ id, name }) => ({
    id: (name === team?.classification && team.classificationId) || String(id),
    name,
  }));

export function agesFit(fromAge: string, toAge: string): boolean {
  const [from, to] = [fromAge, toAge].map((age) => (age.trim() ? Number(age) : NaN));
  return Number.isFinite(from) && Number.isFinite(to) && Number(from) < Number(to);
}

/** A sport without KPIs has none to choose: a team that exists can be saved all the same. */
export function isComplete(form: Edited<TeamFields>, needsKpis: boolean): boolean {
  const { fromAge, toAge } = form.values;
  return (
    isGiven(form, 'name', 'sportId', 'gender', 'attendancePer', 'branchId') &&
    (agesFit(fromAge, toAge) || isKept(form, 'fromAge', 'toAge')) &&
    (!needsKpis || isGiven(form, ['kpiIds', 'sportId']))
  );
}

export const toTeamInput = (fields: TeamFields): Omit<TeamInput, 'coachIds'> => ({
  name: fields.name.trim(),
  sportId: fields.sportId,
  gender: fields.gender,
  attendancePer: fields.attendancePer,
  fromAge: fields.fromAge.trim(),
  toAge: fields.toAge.trim(),
  branchId: fields.branchId,
  classificationId: fields.classificationId,
  trainingLocation: fields.location.trim(),
  kpiIds: fields.kpiIds,
  image: fields.image,
});
