import { memo } from 'react';

import { inOneLine } from '@/i18n/inOneLine';
import { dateRange } from '@/i18n/dateRange';
import { useTranslation } from '@/i18n/useTranslation';
import { MetaLine, Pill, TonePill } from '@/shell/uiKit';
import { colors } from '@/theme';

import { PlanRow } from '../PlanRow';
import type { PlanListItem } from '../records/plans';
import { statusTone } from '../words';

interface Props {
  plan: PlanListItem;
  onPress: (plan: PlanListItem) => void;
}

/** One training plan of the club. */
export const PlanCardRow = memo(function PlanCardRow({ plan, onPress }: Props) {
  const { t } = useTranslation();
  const { card } = plan;
  const dates = dateRange(card.startDate, card.endDate);
  return (
    <PlanRow
      coach={card.coach}
      title={card.title}
      mark={
        card.isAi && (
          <Pill
            icon="smart_toy"
            label={t('trainingPlanner.plans.aiBadge')}
            color={colors.purple}
            background={colors.tintPurple}
          />
        )
      }
      team={inOneLine([card.sport, card.team])}
      onPress={() => onPress(plan)}
      hint={t('trainingPlanner.plans.a11yOpenHint')}
    >
      {card.statusLabel !== '' && <TonePill label={card.statusLabel} tone={statusTone(card.status)} />}
      {dates !== '' && <MetaLine icon="event" text={dates} />}
      {card.planType !== '' && <MetaLine icon="category" text={card.planType} />}
    </PlanRow>
  );
});
