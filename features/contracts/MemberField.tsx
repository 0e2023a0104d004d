import type { NamedOption } from '@/data/shared/options';
import { UserPicker } from '@/features/athletes/shared/people/UserPicker';
import { useTranslation } from '@/i18n/useTranslation';

interface Props {
  value: NamedOption | null;
  onChange: (member: NamedOption) => void;
}

/** Whom the contract is with. */
export function MemberField(field: Props) {
  const { t } = useTranslation();
  return (
    <UserPicker
      {...field}
      required={false}
      label={t('contracts.selectMember')}
      placeholder={t('contracts.memberPlaceholder')}
      searchPlaceholder={t('contracts.memberSearchPlaceholder')}
      emptyHint={t('contracts.memberEmptyHint')}
      noResults={t('contracts.memberNoResults')}
    />
  );
}
