import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, IconButton, IconChip, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { medalColor } from '../words';
import { configurationLabel } from './records';
import type { PointsConfiguration } from './records';

interface Props {
  icon: IconName;
  color: string;
  background: string;
  title: string;
  rules: readonly PointsConfiguration[];
  /** Of a rule for taking part it says nothing. */
  showMedal?: boolean;
  onEdit: (rule: PointsConfiguration) => void;
  onDelete: (rule: PointsConfiguration) => void;
}

export function ConfigGroup({ icon, color, background, title, rules, showMedal = false, ...on }: Props) {
  const { t } = useTranslation();
  return (
    <Card>
      <View style={styles.head}>
        <IconChip name={icon} size={30} color={color} background={background} />
        <Text accessibilityRole="header" weight="extrabold">
          {title}
        </Text>
      </View>
      {rules.length === 0 && <Text color={colors.muted}>{t('rewards.noEntries')}</Text>}
      {rules.map((rule) => {
        const label = configurationLabel(rule, t);
        return (
          <View key={rule.id} style={styles.rule}>
            {showMedal && rule.medal !== '' && (
              <View style={[styles.medal, { backgroundColor: medalColor(rule.medal) }]} />
            )}
            <Text weight="bold" style={styles.label}>
              {showMedal ? label : configurationLabel({ ...rule, medal: '' }, t)}
            </Text>
            <Text weight="extrabold" color={colors.brandInk}>
              {t('rewards.points', { count: rule.points })}
            </Text>
            {!rule.noId && (
              <>
                <IconButton
                  size={34}
                  icon="edit"
                  label={t('rewards.rules.edit', { label })}
                  onPress={() => on.onEdit(rule)}
                />
                <IconButton
                  size={34}
                  icon="delete"
                  color={colors.red}
                  label={t('rewards.rules.delete', { label })}
                  onPress={() => on.onDelete(rule)}
                />
              </>
            )}
          </View>
        );
      })}
    </Card>
  );
}

const styles = themedStyleSheet((palette) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 8 },
  rule: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 50,
    borderTopWidth: 1,
    borderColor: palette.borderSoft,
  },
  medal: { width: 10, height: 10, borderRadius: 5 },
  label: { flex: 1 },
}));
