import { Pressable, View } from 'react-native';

import { dateRange } from '@/i18n/dateRange';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, Icon, IconChip, InSight, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { MicroCycle } from '../records/schedule';
import { TrainingDayCard } from './TrainingDayCard';

interface Props {
  week: MicroCycle;
  isOpen: boolean;
  onToggle: () => void;
}

/** A week of a generated plan, which opens onto its days. */
export function TrainingWeek({ week, isOpen, onToggle }: Props) {
  const { t } = useTranslation();
  const title = t('trainingPlanner.plan.weekN', { number: week.weekNumber });
  return (
    <InSight open={isOpen}>
      <Card padding={0}>
        <Pressable
          onPress={onToggle}
          accessibilityRole="button"
          aria-expanded={isOpen}
          style={({ pressed }) => [styles.head, pressed && styles.pressed]}
        >
          <IconChip
            name="calendar_view_week"
            size={34}
            rounded={10}
            color={colors.brandInk}
            background={colors.tintNavy}
          />
          <View style={styles.words}>
            <Text weight="extrabold">{[title, week.theme].filter(Boolean).join(' — ')}</Text>
            <Text size="small" color={colors.muted}>
              {dateRange(week.startDate, week.endDate)}
            </Text>
          </View>
          <Icon name={isOpen ? 'expand_less' : 'expand_more'} size={22} color={colors.mutedAlt} />
        </Pressable>
        {isOpen && (
          <View style={styles.body}>
            {week.objectives.map((objective, index) => (
              <View key={index} style={styles.objective}>
                <Icon name="check" size={16} color={colors.greenDeep} />
                <Text size="small" style={styles.words}>
                  {objective}
                </Text>
              </View>
            ))}
            {week.trainingDays.map((day, index) => (
              <TrainingDayCard key={index} day={day} />
            ))}
          </View>
        )}
      </Card>
    </InSight>
  );
}

const styles = themedStyleSheet(() => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 11, padding: 13 },
  pressed: { opacity: 0.72 },
  words: { flex: 1, gap: 2 },
  body: { gap: 9, paddingHorizontal: 13, paddingBottom: 13 },
  objective: { flexDirection: 'row', gap: 7 },
}));
