import type { useBranches } from '@/data/branches/hooks';
import type { useKpis } from '@/data/kpis/hooks';
import { sportChoice } from '@/data/sports/records';
import type { Sport } from '@/data/sports/records';
import { ATTENDANCE_PER, TEAM_GENDERS } from '@/data/teams/choices';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldPair, FormPhotoField, FormTextInput } from '@/shell/uiKit';

import { KpiField } from './KpiField';
import { agesFit, classificationsOf } from './teamFields';
import type { TeamFields } from './teamFields';

interface Props {
  fields: TeamFields;
  change: (changes: Partial<TeamFields>) => void;
  sports: readonly Sport[];
  branches: ReturnType<typeof useBranches>;
  kpis: ReturnType<typeof useKpis>;
}

const GENDER_KEYS = { Boys: 'boys', Girls: 'girls', Mixed: 'mixed' } as const;

export function TeamFormFields({ fields, change, sports, branches, kpis }: Props) {
  const { t } = useTranslation();
  // The sport of a team that exists stays, and its way of taking attendance.
  const { stored: team, sportId, fromAge, toAge } = fields;
  const bothAges = fromAge.trim() !== '' && toAge.trim() !== '';
  return (
    <>
      <FormPhotoField
        title={t('sports.teamForm.uploadImage')}
        hint={t('sports.teamForm.imageHint')}
        value={fields.image}
        onChange={(image) => change({ image })}
        fallbackUri={team?.imageUrl}
        permissionTitle={t('sports.permissionNeeded')}
        permissionMessage={t('sports.teamForm.photoPermission')}
      />
      <FormTextInput
        label={t('sports.teamForm.teamName')}
        placeholder={t('sports.teamForm.teamNamePlaceholder')}
        autoCapitalize="words"
        value={fields.name}
        onChangeText={(name) => change({ name })}
      />
      <FieldPair>
        <ChoiceSelect
          label={t('sports.sport')}
          placeholder={t('sports.teamForm.selectSport')}
          choices={sports.map(sportChoice)}
          value={sportId}
          storedName={team?.sport}
          onChange={(id) => change({ sportId: id, kpiIds: [] })}
          disabled={!!team}
          hint={team && t('sports.teamForm.sportLockedHint')}
        />
        <ChoiceSelect
          label={t('sports.teamForm.gender')}
          placeholder={t('sports.teamForm.selectGender')}
          choices={TEAM_GENDERS.map((id) => ({ id, name: t(`sports.teamForm.${GENDER_KEYS[id]}`) }))}
          value={fields.gender}
          storedName={team?.gender}
          onChange={(gender) => change({ gender })}
        />
      </FieldPair>
      <KpiField
        kpis={kpis}
        sport={sports.find(({ id }) => id === sportId)?.name}
        values={fields.kpiIds}
        stored={team?.kpis}
        onChange={(kpiIds) => change({ kpiIds })}
        optional={!!team}
      />
      <ChoiceSelect
        label={t('sports.teamForm.attendancePer')}
        placeholder={t('sports.teamForm.selectAttendancePer')}
        choices={ATTENDANCE_PER.map((id) => ({ id, name: t(`teams.attendancePer.${id}`) }))}
        value={fields.attendancePer}
        onChange={(attendancePer) => change({ attendancePer })}
        disabled={!!team}
        hint={team && t('sports.teamForm.attendancePerLockedHint')}
      />
      <FieldPair>
        <FormTextInput
          label={t('sports.teamForm.fromAge')}
          placeholder={t('sports.teamForm.fromAgePlaceholder')}
          keyboardType="number-pad"
          value={fromAge}
          onChangeText={(age) => change({ fromAge: age })}
          error={bothAges && !agesFit(fromAge, toAge) ? t('sports.teamForm.ageError') : undefined}
        />
        <FormTextInput
          label={t('sports.teamForm.toAge')}
          placeholder={t('sports.teamForm.toAgePlaceholder')}
          keyboardType="number-pad"
          value={toAge}
          onChangeText={(age) => change({ toAge: age })}
        />
      </FieldPair>
      <FieldPair>
        <ChoiceSelect
          label={t('sports.branch')}
          placeholder={t('sports.teamForm.selectBranch')}
          choices={(branches.data ?? [])
            .filter(({ noId }) => !noId)
            .map(({ id, name, address }) => ({ id, name, detail: address }))}
          query={branches}
          value={fields.branchId}
          storedName={team?.branch}
          onChange={(branchId) => change({ branchId })}
        />
        <ChoiceSelect
          required={false}
          label={t('sports.teamForm.classification')}
          placeholder={t('sports.teamForm.selectClassification')}
          choices={classificationsOf(team).map(({ id, name }) => ({
            id,
            name: t(`teams.classification.${name}`),
          }))}
          value={fields.classificationId}
          storedName={team?.classification}
          onChange={(classificationId) => change({ classificationId })}
        />
      </FieldPair>
      <FormTextInput
        required={false}
        label={t('sports.teamForm.trainingLocation')}
        placeholder={t('sports.teamForm.trainingLocationPlaceholder')}
        value={fields.location}
        onChangeText={(location) => change({ location })}
      />
    </>
  );
}
