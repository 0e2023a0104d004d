import { View } from 'react-native';

import { useToday } from '@/core/dates/useToday';
import { groupedNumber } from '@/core/words/numbers';
import { localDigits } from '@/i18n/localDigits';
import { useTranslation } from '@/i18n/useTranslation';
import { dashRowStyle, PressableCard, PressableRow, scale, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

import { percentText } from '../landing/percentText';
import { useNutritionToday } from './hooks';
import type { AiPlanSummary, AthleteLanding } from './records';

export function AiPlans({ data }: { data: AthleteLanding }) {
  const { t } = useTranslation();
  const { id } = data.profile;
  const { development, nutrition } = data.aiPlans;
  return (
    <PressableCard
      icon="psychology"
      iconBg={colors.tintPurple}
      iconColor={colors.purple}
      title={t('dashboard.athleteHome.aiPlans')}
      trailing={t('dashboard.athleteHome.teamPlanWeaknesses', { count: data.commonWeaknessesCount })}
      onPress={useWayTo()('/player-detail', { id, tab: 'development' })}
    >
      <View style={styles.plans}>
        <Plan
          name="development"
          player={id}
          value={percentText(development.hasPlan ? development.percentage : null)}
          detail={development.hasPlan ? development.planType : t('dashboard.athleteHome.noPlan')}
        />
        <Plan name="nutrition" player={id} {...useNutritionWords(data, nutrition)} />
      </View>
    </PressableCard>
  );
}

/** What has been eaten today; where that isn't known, how far the plan has come. */
function useNutritionWords({ profile, attendance }: AthleteLanding, plan: AiPlanSummary) {
  const { t } = useTranslation();
  const device = useToday();
  const today = attendance.calendar.find(({ isToday }) => isToday)?.date;
  const { data: eaten } = useNutritionToday(profile.id, today ?? device);
  const { hasPlan, planType, percentage, kcalConsumed, kcalTarget } = plan;
  if (!hasPlan) return { value: '—', detail: t('dashboard.athleteHome.noPlan') };
  if (typeof eaten?.goal === 'number') {
    const figures = { consumed: groupedNumber(eaten.ingested), goal: groupedNumber(eaten.goal) };
    return {
      value: localDigits(t('dashboard.athleteHome.kcalOfGoal', figures)),
      detail: t('dashboard.athleteHome.kcalToday', { unit: t.code('dashboard.unit', eaten.unit) }),
    };
  }
  return {
    value: percentText(percentage),
    detail:
      kcalTarget === null
        ? planType
        : t('dashboard.athleteHome.kcal', {
            consumed: Math.round(kcalConsumed ?? 0),
            target: Math.round(kcalTarget),
          }),
  };
}

interface PlanProps {
  name: 'development' | 'nutrition';
  player: string;
  value: string;
  detail: string;
}

function Plan({ name, player, value, detail }: PlanProps) {
  const { t } = useTranslation();
  const plan = t(`dashboard.athleteHome.${name}`);
  return (
    <PressableRow
      onPress={useWayTo()('/player-detail', { id: player, tab: name })}
      a11yLabel={t('dashboard.athleteHome.a11yOpenPlan', { plan })}
      style={[dashRowStyle(true), styles.plan]}
    >
      <Text size="micro" weight="extrabold" tracking={0.8} color={colors.muted}>
        {plan.toUpperCase()}
      </Text>
      <Text size="heading" weight="extrabold" numberOfLines={1} adjustsFontSizeToFit>
        {value}
      </Text>
      {detail ? (
        <Text size="caption" color={colors.muted}>
          {detail}
        </Text>
      ) : null}
    </PressableRow>
  );
}

const styles = themedStyleSheet(() => ({
  plans: { flexDirection: 'row', gap: scale(8), marginTop: scale(12) },
  plan: { flex: 1, gap: scale(4) },
}));
