import { View } from 'react-native';

import { outerInitials } from '@/core/session/identity';
import { Bullets } from '@/features/plans/shared/Bullets';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { OverlaySection, PersonIdentity, PrimaryAction, Text } from '@/shell/uiKit';
import { colors } from '@/theme';

import type { AiPlanContent } from '../records/requests';
import { PlanScheduleView } from '../schedule/PlanScheduleView';
import { formatSpan } from '../words';

interface Props {
  plan: AiPlanContent;
  onBack: () => void;
}

/** The generated plan, to be looked over before it is filed. */
export function PlanPreview({ plan, onBack }: Props) {
  const { t } = useTranslation();
  return (
    <View style={{ gap: 10, marginTop: 12 }}>
      <View style={{ flexDirection: 'row' }}>
        <PersonIdentity
          name={plan.planName}
          initials={outerInitials(plan.planName)}
          meta={plan.planType?.name}
        />
      </View>
      <Text size="small" color={colors.muted}>
        {inOneLine([
          formatSpan(plan, t),
          plan.startDate && t('trainingPlanner.ai.startingOn', { date: longDate(plan.startDate) }),
        ])}
      </Text>
      <Bullets
        label={t('trainingPlanner.plan.objectives')}
        items={plan.overallObjectives.map((text) => ({ text }))}
      />
      <View>
        <OverlaySection icon="calendar_view_week" title={t('trainingPlanner.plan.schedule')} />
        <PlanScheduleView schedule={{ isAi: true, weeks: plan.microCycles }} />
      </View>
      <PrimaryAction
        tone="ghost"
        icon="arrow_back"
        label={t('trainingPlanner.ai.backToConfigure')}
        onPress={onBack}
      />
    </View>
  );
}
