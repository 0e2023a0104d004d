import { memo } from 'react';

import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { MetaLine, TonePill } from '@/shell/uiKit';

import { PlanRow } from '../PlanRow';
import type { PlanListItem } from '../records/plans';
import { formatDateRange, statusTone } from '../words';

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
    <PlanRow
      {...card}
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
