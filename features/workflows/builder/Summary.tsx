import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Pill, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { categoryName } from '../parts/looks';
import type { RoleChoices } from './Roles';

/** All that was entered, before it is sent. */
export function Summary({ values, roles }: RoleChoices) {
  const { t } = useTranslation();
  const namesOf = (ids: readonly string[]) =>
    ids.flatMap((id) => roles.find((role) => role.id === id)?.name ?? []);
  const approval =
    values.approvalType === 'hierarchical'
      ? t('workflows.approvalHierarchicalOrdered')
      : t(values.approvalRule === 'any' ? 'workflows.approvalFlatAny' : 'workflows.approvalFlatAll');
  const fields = values.customFields.map(({ label }) => label.trim()).filter(Boolean);
  return (
    <View style={styles.summary}>
      <Part label={t('workflows.requestTitle')} text={values.name.trim()} />
      <Part label={t('workflows.category')} text={categoryName(values.category, t) || '—'} />
      <Part label={t('workflows.customFieldsCount', { count: fields.length })} pills={fields} />
      <Part label={t('workflows.availableFor')} pills={namesOf(values.availableForRoles)} />
      <Part label={t('workflows.approverRoles')} pills={namesOf(values.approverRoles)} />
      <Part label={t('workflows.approvalType')} text={approval} />
      <Part label={t('workflows.notifyRoles')} pills={namesOf(values.notifyRoles)} />
    </View>
  );
}

function Part({ label, text, pills = [] }: { label: string; text?: string; pills?: readonly string[] }) {
  return (
    <View style={styles.part}>
      <Text size="small" color={colors.muted}>
        {label}
      </Text>
      {pills.length === 0 && <Text weight="bold">{text ?? '—'}</Text>}
      {pills.length > 0 && (
        <View style={styles.pills}>
          {pills.map((pill, place) => (
            <Pill key={place} label={pill} color={colors.brandInk} background={colors.tintNavy} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  summary: { gap: 14, marginTop: 14 },
  part: { gap: 4 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
}));
