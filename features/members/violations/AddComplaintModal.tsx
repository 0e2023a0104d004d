import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import {
  ChoiceSelect,
  FormModal,
  FormTextArea,
  FormTextInput,
  LockedField,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { useClubMemberDetail } from '../club/hooks';
import type { ClubMember } from '../club/records';
import { useCreateComplaint, useComplaintTypes } from './hooks';
import { SEVERITIES } from './records';
import type { Severity } from './records';

const EMPTY = {
  about: 'member' as 'member' | 'dependent',
  dependentId: '',
  complaintTypeId: '',
  severity: '' as Severity | '',
  description: '',
  extraFees: '',
};

interface Props {
  /** Null while the form is closed. */
  member: ClubMember | null;
  onClose: () => void;
}

/** A violation of a member's, or of somebody of the family. */
export function AddComplaintModal({ member, onClose }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(member !== null, EMPTY, 'new');
  const { values, change } = form;
  const { about, dependentId, complaintTypeId, severity, description, extraFees } = values;
  const types = useComplaintTypes();
  const failTitle = t('members.couldNotSubmitViolation');
  const createComplaint = useCreateComplaint();
  const saving = useFormSave(form, failTitle, onClose);
  const isComplete = complaintTypeId && severity && description.trim() && (about === 'member' || dependentId);
  const submit = () => {
    if (!member || !severity) return;
    const whom = about === 'dependent' ? { dependentId } : {};
    saving.send(createComplaint, {
      memberId: member.id,
      ...whom,
      complaintTypeId,
      severity,
      description: description.trim(),
      extraFees,
    });
  };
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={submit}
      canSubmit={!!isComplete}
      icon="report"
      eyebrow={t('members.complaintsEyebrow')}
      title={t('members.addViolation')}
      subtitle={t('members.addViolationFor', { name: member?.name ?? '' })}
      submitLabel={t('common.submit')}
      submitAccessibilityLabel={t('members.submitViolation')}
    >
      <LockedField
        label={t('members.member')}
        value={[member?.name, member?.memberNo && `(${member.memberNo})`].filter(Boolean).join(' ')}
      />
      <SubjectFields memberId={member?.id ?? ''} about={about} dependentId={dependentId} change={change} />
      <ChoiceSelect
        label={t('members.violationType')}
        placeholder={t(types.isLoading ? 'members.loadingTypes' : 'members.selectViolationType')}
        choices={types.data ?? []}
        query={types}
        value={complaintTypeId}
        onChange={(id) => change({ complaintTypeId: id })}
      />
      <ChoiceSelect
        label={t('members.severityLevelLabel')}
        placeholder={t('members.selectSeverity')}
        choices={SEVERITIES.map((id) => ({ id, name: t(`members.severityLevel.${id}`) }))}
        value={severity}
        onChange={(id) => change({ severity: id })}
      />
      <FormTextArea
        label={t('members.violationDescription')}
        placeholder={t('members.describeViolation')}
        value={description}
        onChangeText={(text) => change({ description: text })}
      />
      <FormTextInput
        required={false}
        label={t('members.extraFeesLabel')}
        placeholder="0.00"
        keyboardType="decimal-pad"
        value={extraFees}
        onChangeText={(text) => change({ extraFees: text })}
      />
    </FormModal>
  );
}

interface SubjectProps extends Pick<typeof EMPTY, 'about' | 'dependentId'> {
  memberId: string;
  change: (changes: Partial<typeof EMPTY>) => void;
}

/** Whom it is about: the member, as long as there is nobody else. */
function SubjectFields({ memberId, about, dependentId, change }: SubjectProps) {
  const { t } = useTranslation();
  const detail = useClubMemberDetail(memberId);
  const family = (detail.data?.dependents ?? []).filter(({ noId }) => !noId);
  const self = { id: 'member' as const, name: t('members.member') };
  if (detail.data && family.length === 0) {
    return <LockedField required label={t('members.complaintAbout')} value={self.name} />;
  }
  return (
    <>
      <ChoiceSelect
        label={t('members.complaintAbout')}
        choices={family.length > 0 ? [self, { id: 'dependent', name: t('members.dependent') }] : [self]}
        query={detail}
        value={about}
        onChange={(id) => change({ about: id, dependentId: '' })}
      />
      {about === 'dependent' && (
        <ChoiceSelect
          label={t('members.dependent')}
          placeholder={t('members.selectDependent')}
          choices={family.map(({ id, name, relation, birthdate }) => ({
            id,
            name: [name, relation && t.code('members.relations', relation)].filter(Boolean).join(' · '),
            detail: longDate(birthdate),
          }))}
          value={dependentId}
          onChange={(id) => change({ dependentId: id })}
        />
      )}
    </>
  );
}
