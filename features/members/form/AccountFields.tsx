import { useRolesLookup } from '@/data/lookups/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FormCheckbox } from '@/shell/uiKit';

/** The app account that somebody of a register has, or is to get. */
export interface AccountEntries {
  wantsAccount: boolean;
  /** Of the account; empty until one is chosen. */
  roleId: string;
}

export const NO_ACCOUNT: AccountEntries = { wantsAccount: false, roleId: '' };

interface Props {
  entries: AccountEntries;
  change: (changes: Partial<AccountEntries>) => void;
  /** Signs in already, which can't be taken away here. */
  locked?: boolean;
  /** Absent where the role of such an account isn't told. */
  storedRole?: string;
}

/** Whether somebody gets an account, and with which role. */
export function AccountFields({ entries, change, locked = false, storedRole = '' }: Props) {
  const { t } = useTranslation();
  const { wantsAccount, roleId } = entries;
  const asksRole = wantsAccount && (!locked || storedRole !== '');
  const roles = useRolesLookup(asksRole);
  return (
    <>
      <FormCheckbox
        label={t('members.createSystemAccount')}
        hint={t(locked ? 'members.hasSystemAccountHint' : 'members.createSystemAccountHint')}
        value={wantsAccount}
        disabled={locked}
        onValueChange={(wanted) => change({ wantsAccount: wanted, roleId: '' })}
      />
      {asksRole && (
        <ChoiceSelect
          label={t('members.systemRole')}
          placeholder={t(roles.isLoading ? 'members.loadingRoles' : 'members.selectRole')}
          choices={(roles.data ?? []).map(({ id, typeName, description }) => ({
            id: String(id),
            name: typeName,
            detail: description,
          }))}
          query={roles}
          value={roleId || storedRole}
          storedName={storedRole}
          onChange={(id) => change({ roleId: id })}
        />
      )}
    </>
  );
}
