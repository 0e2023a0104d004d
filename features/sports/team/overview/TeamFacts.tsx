import { View } from 'react-native';

import type { TeamDetail } from '@/data/teams/records';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, IconChip, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';

/** What is known of the team, two to a row. */
export function TeamFacts({ team }: { team: TeamDetail }) {
  const { t } = useTranslation();
  const facts: [IconName, string, string][] = [
    ['sports', t('sports.sport'), team.sport],
    [
      'military_tech',
      t('sports.teamForm.classification'),
      t.code('teams.classification', team.classification),
    ],
    [
      'wc',
      t('sports.teamForm.gender'),
      t.code('sports.teamForm', team.gender.toLowerCase(), { defaultValue: team.gender }),
    ],
    ['cake', t('sports.teamDetail.ageRange'), [team.fromAge, team.toAge].filter(Boolean).join('–')],
    ['apartment', t('sports.branch'), team.branch],
    ['location_on', t('sports.teamForm.trainingLocation'), team.location],
  ];
  const known = facts.filter(([, , value]) => value !== '');
  if (known.length === 0) return null;
  return (
    <View style={styles.grid}>
      {known.map(([icon, label, value]) => (
        <Card key={icon} accessible padding={12} style={styles.fact}>
          <IconChip name={icon} color={colors.brandInk} background={colors.tintNeutral} />
          <View style={styles.words}>
            <Text size="micro" weight="bold" tracking={0.4} color={colors.muted} numberOfLines={1}>
              {label.toUpperCase()}
            </Text>
            <Text size="small" weight="extrabold" numberOfLines={1}>
              {value}
            </Text>
          </View>
        </Card>
      ))}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  fact: { flexGrow: 1, flexBasis: '45%', flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 2 },
}));
