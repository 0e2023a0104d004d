import { memo } from 'react';
import { View } from 'react-native';

import type { PlanListItem } from '@/data/plans/training/records/plans';
import { useTranslation } from '@/i18n/useTranslation';
import { MetaLine, PersonIdentity, RowCard, Text, TonePill } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { GeneratedMark } from '../GeneratedMark';
import { formatDateRange, joined, statusTone } from '../words';

interface Props {
  plan: PlanListItem;
  onPress: (plan: PlanListItem) => void;
}

/** One training plan of the club. */
export const PlanCardRow = memo(function PlanCardRow({ plan, onPress }: Props) {
  const { t } = useTranslation();
  const { card } = plan;
  const dates = formatDateRange(card.startDate, card.endDate, t);
  return (
    <RowCard onPress={() => onPress(plan)} accessibilityHint={t('trainingPlanner.plans.a11yOpenHint')}>
      <View style={styles.line}>
        <PersonIdentity name={card.coach || '—'} meta={joined(card.sport, card.team)} />
        {card.isAi && <GeneratedMark />}
      </View>
      <Text weight="bold" numberOfLines={2}>
        {card.title}
      </Text>
      <View style={styles.facts}>
        {card.statusLabel !== '' && <TonePill label={card.statusLabel} tone={statusTone(card.status)} />}
        {dates !== '' && <MetaLine icon="event" text={dates} />}
        {card.planType !== '' && <MetaLine icon="category" text={card.planType} />}
      </View>
    </RowCard>
  );
});

const styles = themedStyleSheet((palette) => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    rowGap: 6,
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
  },
}));
