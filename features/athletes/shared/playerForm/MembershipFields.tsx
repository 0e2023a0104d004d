import { useTranslation } from '@/i18n/useTranslation';
import { FormCheckbox, FormSection, FormTextInput } from '@/shell/uiKit';

import { membershipIdOf } from './entries';
import type { ChangeEntries, PlayerEntries } from './entries';

interface Props {
  entries: PlayerEntries;
  change: ChangeEntries;
}

export function MembershipFields({ entries, change }: Props) {
  const { t } = useTranslation();
  const { stored, isClubMember, membershipId } = entries;
  // A membership doesn't end here.
  const locked = stored?.isClubMember ?? false;
  return (
    <>
      <FormSection icon="card_membership" title={t('athletes.form.membershipSection')} />
      <FormCheckbox
        label={t('athletes.form.clubMember')}
        hint={t(locked ? 'athletes.form.clubMemberLocked' : 'athletes.form.clubMemberHint')}
        disabled={locked}
        value={isClubMember}
        onValueChange={(member) => change({ isClubMember: member, membershipId: member ? membershipId : '' })}
      />
      {isClubMember && (
        <FormTextInput
          label={t('athletes.form.membershipId')}
          placeholder={t('athletes.form.membershipIdPlaceholder')}
          editable={!(locked && stored?.membershipId)}
          value={membershipIdOf(entries)}
          onChangeText={(text) => change({ membershipId: text })}
        />
      )}
    </>
  );
}
