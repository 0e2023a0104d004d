import { byPerson } from '@/data/shared/options';
import { TEAM_STAFF_ROLES } from '@/data/teams/choices';
import { useAddTeamStaff } from '@/data/teams/hooks';
import { useSystemUsers } from '@/data/users/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import {
  FieldLabel,
  FormChoice,
  FormModal,
  MultiSelectSearch,
  optionLabels,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

interface Props {
  visible: boolean;
  teamId: string;
  /** The present staff. */
  assignedIds: readonly string[];
  onClose: () => void;
}

type StaffRole = (typeof TEAM_STAFF_ROLES)[number];

const NOBODY: string[] = [];
const COACHES = { role: 'Coach' as StaffRole, staffIds: NOBODY };

export function AssignStaffModal({ visible, teamId, assignedIds, onClose }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(visible, COACHES, 'new');
  const { role, staffIds } = form.values;
  const users = useSystemUsers('', 1, role, 50);
  const addTeamStaff = useAddTeamStaff(teamId);
  const saving = useFormSave(form, t('sports.teamDetail.assignStaffError'), onClose);
  const count = staffIds.length;
  const candidates = users.data?.items.filter(({ id }) => !assignedIds.includes(id)) ?? [];
  const roles = {
    Coach: { label: t('sports.teamDetail.coachLabel'), icon: 'sports' },
    Moderator: { label: t('sports.teamDetail.roleModerator'), icon: 'admin_panel_settings' },
  } as const;
  const assign = t('athletes.supporting.assignAction');
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() => saving.send(addTeamStaff, staffIds)}
      eyebrow={t('sports.teams')}
      icon="sports"
      title={t('sports.teamDetail.assignStaff')}
      subtitle={t('sports.teamDetail.assignStaffSubtitle')}
      submitLabel={count > 1 ? `${assign} (${count})` : assign}
      submitAccessibilityLabel={t('sports.teamDetail.a11yAssignStaff')}
      canSubmit={count > 0}
    >
      <FieldLabel>{t('sports.teamDetail.staffRole')}</FieldLabel>
      <FormChoice
        options={TEAM_STAFF_ROLES.map((value) => ({ value, ...roles[value] }))}
        value={role}
        onChange={(next) => form.change({ role: next, staffIds: NOBODY })}
      />
      <MultiSelectSearch
        required
        label={t(
          role === 'Coach' ? 'sports.teamDetail.roleCoachPlural' : 'sports.teamDetail.roleModeratorPlural',
        )}
        placeholder={t('sports.teamDetail.selectStaff')}
        options={optionLabels(candidates, byPerson).options}
        query={users}
        values={staffIds}
        onChange={(ids) => form.change({ staffIds: ids })}
      />
    </FormModal>
  );
}
