import { useTranslation } from '@/i18n/useTranslation';
import { FormChoice, FormPhoneField, FormSection } from '@/shell/uiKit';

import type { ChangeEntries, PlayerEntries } from './entries';

interface Props {
  entries: PlayerEntries;
  change: ChangeEntries;
}

export function AccountFields({ entries, change }: Props) {
  const { t } = useTranslation();
  const { stored, hasAccount, dialCode, number } = entries;
  return (
    <>
      {/* Who can sign in already keeps the account. */}
      {!stored?.hasAccount && (
        <>
          <FormSection
            icon="manage_accounts"
            title={t('athletes.form.accountSection')}
            subtitle={t('athletes.form.accountSubtitle')}
          />
          <FormChoice
            layout="stack"
            value={hasAccount ? 'account' : 'none'}
            onChange={(value) => change({ hasAccount: value === 'account' })}
            options={[
              {
                value: 'account',
                label: t('athletes.form.hasAccount'),
                subtitle: t('athletes.form.hasAccountSub'),
              },
              {
                value: 'none',
                label: t('athletes.form.noAccount'),
                subtitle: t('athletes.form.noAccountSub'),
              },
            ]}
          />
        </>
      )}
      {hasAccount && (
        <FormPhoneField
          dialCode={dialCode}
          onDialCodeChange={(dial) => change({ dialCode: dial })}
          value={number}
          onChangeText={(text) => change({ number: text })}
        />
      )}
    </>
  );
}
