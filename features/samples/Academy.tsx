import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, Icon, IconChip, Page, StatTile, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet, themedValue } from '@/theme';

type Look = [icon: IconName, tint: string, color: string];

const figures = themedValue((palette): [label: string, value: string, ...Look][] => [
  ['Total Players', '1866', 'group', palette.tintBlue, palette.blueDeep],
  ['Active Players', '1586', 'how_to_reg', palette.tintGreen, palette.green],
  ['Teams', '139', 'emoji_events', palette.tintGold, palette.accentInk],
  ['Upcoming Matches', '0', 'calendar_today', palette.tintPurple, palette.purple],
  ['Attendance Rate', '85%', 'insights', palette.tintOrange, palette.orange],
  ['Development Plans', '0', 'trending_up', palette.tintRed, palette.red],
]);

const areas = themedValue((palette): [title: string, description: string, ...Look][] => [
  [
    'Players Management',
    'Register, manage, and track academy player profiles',
    'manage_accounts',
    palette.tintBlue,
    palette.blueDeep,
  ],
  [
    'Teams & Squads',
    'Organize age groups, assign coaches, manage rosters',
    'groups',
    palette.tintGreen,
    palette.green,
  ],
  [
    'Training & Calendar',
    'Plan sessions, track attendance, schedule matches',
    'event',
    palette.tintGold,
    palette.accentInk,
  ],
  [
    'Evaluations & IDPs',
    'Assess performance and create development plans',
    'assignment',
    palette.tintPurple,
    palette.purple,
  ],
]);

const ACTIVITY = [
  'Hassan Zaki joined U10',
  'Mariam Sabry joined U10',
  'Ali Rashad joined U12',
  'Nour Samir joined U14',
];

/** The youth academy, with sample content. */
export function Academy() {
  const { t } = useTranslation();
  return (
    <Page title="Academy">
      <View>
        <Text size="figure" weight="extrabold" accessibilityRole="header">
          {t('academy.heading')}
        </Text>
        <Text color={colors.muted}>Comprehensive youth development and academy management</Text>
      </View>
      <View style={styles.figures}>
        {figures.map(([label, value, icon, iconBg, iconColor]) => (
          <StatTile
            key={label}
            label={label.toUpperCase()}
            value={value}
            icon={icon}
            iconBg={iconBg}
            iconColor={iconColor}
            style={styles.figure}
          />
        ))}
      </View>
      <Text size="caption" weight="extrabold" tracking={1.2} color={colors.muted} accessibilityRole="header">
        MANAGE
      </Text>
      {areas.map(([title, description, icon, background, color]) => (
        <Card key={title} style={styles.row}>
          <IconChip name={icon} size={42} background={background} color={color} />
          <View style={styles.words}>
            <Text weight="extrabold">{title}</Text>
            <Text size="small" color={colors.muted}>
              {description}
            </Text>
          </View>
          <Icon name="chevron_right" size={20} color={colors.faint} />
        </Card>
      ))}
      <Card style={styles.activity}>
        <Text size="title" weight="extrabold" accessibilityRole="header">
          Recent Activity
        </Text>
        {ACTIVITY.map((detail) => (
          <View key={detail} style={styles.row}>
            <IconChip name="person_add" background={colors.tintGreen} color={colors.green} />
            <View style={styles.words}>
              <Text size="small" weight="bold">
                New Player Registered
              </Text>
              <Text size="caption" color={colors.muted}>
                {detail}
              </Text>
            </View>
            <Text size="caption" color={colors.muted}>
              about 1 month ago
            </Text>
          </View>
        ))}
      </Card>
    </Page>
  );
}

const styles = themedStyleSheet(() => ({
  figures: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  figure: { flexBasis: '40%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  activity: { gap: 14 },
}));
