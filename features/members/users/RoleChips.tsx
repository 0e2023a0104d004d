import { useTranslation } from '@/i18n/useTranslation';
import { FilterChips } from '@/shell/uiKit';
import { roleName } from '@/shell/useRoleName';

import type { ListedRole } from './listedRoles';

interface Props {
  chips: readonly ListedRole[];
  /** Everybody; undefined until it is known. */
  total?: number;
  /** Empty for everybody. */
  value: string;
  onChange: (role: string) => void;
}

/** How many people have which role, to choose one. */
export function RoleChips({ chips, total, value, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <FilterChips
      options={[
        { value: '', label: t('members.allUsers'), icon: 'group', count: total },
        ...chips.map(({ role, icon, count }) => ({ value: role, label: roleName(role, t), icon, count })),
      ]}
      value={value}
      onChange={(role) => onChange(role === value ? '' : role)}
    />
  );
}
