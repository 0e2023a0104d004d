import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, Icon, Pill, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { categoryName } from '../parts/looks';
import { isAsked } from '../records/workflow';
import type { RoleChoices } from './Roles';

/** All that was entered, before it is sent. */
export function Summary({ values, roles, stored }: RoleChoices) {
  const { t } = useTranslation();
  const namesOf = (ids: readonly string[]) =>
    ids.map((id) => [...roles, ...stored].find((role) => role.id === id)?.name ?? '—');
  const approvals: Record<string, string> = {
    hierarchical: t('workflows.approvalHierarchicalOrdered'),
    'flat all': t('workflows.approvalFlatAll'),
    'flat any': t('workflows.approvalFlatAny'),
  };
  const { approvalType, approvalRule } = values;
  const approval = approvalType === 'flat' ? `flat ${approvalRule}` : approvalType;
  const count = values.customFields.filter(isAsked).length;
  return (
    <Card padding={14} style={styles.summary}>
      <View style={styles.head}>
        <Icon name="check_circle" size={20} color={colors.green} />
        <Text accessibilityRole="header" size="title" weight="extrabold">
          {t('workflows.summary')}
        </Text>
      </View>
      <View style={styles.line} />
      <Entry label={t('workflows.requestTitle')} text={values.name.trim()} />
      <Entry label={t('workflows.category')} text={categoryName(values.category, t) || '—'} />
      <Entry label={t('workflows.customFieldsCount', { count })} />
      <View style={styles.line} />
      <Names label={t('workflows.availableFor')} names={namesOf(values.availableForRoles)} />
      <Names label={t('workflows.approverRoles')} names={namesOf(values.approverRoles)} />
      <Entry label={t('workflows.approvalType')} text={approvals[approval] ?? approval} />
      <Names label={t('workflows.notifyRoles')} names={namesOf(values.notifyRoles)} />
    </Card>
  );
}

const Entry = ({ label, text }: { label: string; text?: string }) => (
  <View style={styles.entry}>
    <Text size="small" color={colors.muted}>
      {label}
    </Text>
    {text && <Text weight="bold">{text}</Text>}
  </View>
);

const Names = ({ label, names }: { label: string; names: readonly string[] }) =>
  names.length === 0 ? (
    <Entry label={label} text="—" />
  ) : (
    <View style={styles.entry}>
      <Text size="small" color={colors.muted}>
        {label}
      </Text>
      <View style={styles.names}>
        {names.map((name, place) => (
          <Pill key={place} label={name} color={colors.brandInk} background={colors.tintNavy} />
        ))}
      </View>
    </View>
  );

const styles = themedStyleSheet((palette) => ({
  summary: { gap: 14, marginTop: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { height: 1, backgroundColor: palette.borderSoft },
  entry: { gap: 4 },
  names: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
}));
