import { View } from 'react-native';

import { idsOf } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { useTranslation } from '@/i18n/useTranslation';
import { FieldLabel, FormChoice, FormHint, RecordsSelect, RowName, SegmentedControl } from '@/shell/uiKit';

import type { WorkflowInput } from '../records/workflow';

export interface RoleChoices {
  values: WorkflowInput;
  roles: readonly NamedOption[];
  /** As the template names them. */
  stored: readonly NamedOption[];
}

interface Props extends RoleChoices {
  change: (changes: Partial<WorkflowInput>) => void;
}

/** Who may ask, who hears of it, and who decides. */
export function Roles({ values, change, roles, stored }: Props) {
  const { t } = useTranslation();
  const select = (key: 'availableForRoles' | 'notifyRoles' | 'approverRoles') => ({
    records: roles,
    stored,
    // Their order may say who comes first.
    chosen: values[key],
    placeholder: t('workflows.selectRoles'),
    onChange: (chosen: NamedOption[]) => change({ [key]: idsOf(chosen) }),
  });
  const { approvalType, approvalRule } = values;
  const hints: Record<string, string> = {
    flat: t('workflows.flatHint'),
    hierarchical: t('workflows.hierarchicalHint'),
  };
  return (
    <>
      <RecordsSelect {...select('availableForRoles')} required label={t('workflows.availableForRoles')} />
      <RecordsSelect {...select('notifyRoles')} label={t('workflows.whoWillBeNotified')} />
      <FieldLabel required={false}>{t('workflows.approvalType')}</FieldLabel>
      <RowName value={t('workflows.approvalType')}>
        <SegmentedControl
          items={[
            { key: 'flat', label: t('workflows.flat') },
            { key: 'hierarchical', label: t('workflows.hierarchical') },
          ]}
          value={approvalType}
          onChange={(type) => change({ approvalType: type })}
        />
        <FormHint>{hints[approvalType] ?? approvalType}</FormHint>
        {approvalType === 'flat' && (
          <View style={{ marginTop: 10 }}>
            <FormChoice
              layout="stack"
              options={[
                { value: 'all', label: t('common.all') },
                { value: 'any', label: t('workflows.any') },
              ]}
              value={approvalRule}
              onChange={(rule) => change({ approvalRule: rule })}
            />
          </View>
        )}
      </RowName>
      <RecordsSelect {...select('approverRoles')} required label={t('workflows.whoShouldApprove')} />
    </>
  );
}
