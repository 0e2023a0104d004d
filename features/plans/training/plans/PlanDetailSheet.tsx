import { View } from 'react-native';

import { inOneLine } from '@/i18n/inOneLine';
import { dateRange } from '@/i18n/dateRange';
import { useTranslation } from '@/i18n/useTranslation';
import { DetailGrid, DetailSheet, OverlaySection, OverlayNote, Pill } from '@/shell/uiKit';
import { colors } from '@/theme';

import { Objectives } from '../Objectives';
import { Phases } from '../Phases';
import type { PlanCard, PlanListItem } from '../records/plans';
import { PlanScheduleView } from '../schedule/PlanScheduleView';
import { formatMinutes, formatSpan, statusTone } from '../words';

interface Props {
  /** The sheet is open while there is one. */
  plan: PlanListItem | undefined;
  onClose: () => void;
}

export function PlanDetailSheet({ plan, onClose }: Props) {
  const { t } = useTranslation();
  const card = plan?.card;
  return (
    <DetailSheet
      visible={plan !== undefined}
      onClose={onClose}
      eyebrow={t(card?.isAi ? 'trainingPlanner.plan.aiEyebrow' : 'trainingPlanner.plan.manualEyebrow')}
      icon={card?.isAi ? 'smart_toy' : 'fact_check'}
      title={card?.title ?? ''}
      subtitle={card && inOneLine([card.sport, card.team])}
      status={card?.statusLabel ? { label: card.statusLabel, tone: statusTone(card.status) } : undefined}
    >
      {plan && <Plan {...plan} />}
    </DetailSheet>
  );
}

function Plan({ card, detail: { overview, overallObjectives, schedule } }: PlanListItem) {
  const { t } = useTranslation();
  const { warmup, cooldown } = overview;
  return (
    <>
      <DetailGrid
        items={[
          { icon: 'person', label: t('trainingPlanner.plan.coach'), value: card.coach || '—' },
          {
            icon: 'event',
            label: t('trainingPlanner.plan.dates'),
            value: dateRange(card.startDate, card.endDate) || '—',
          },
          card.isAi
            ? {
                icon: 'calendar_view_week',
                label: t('trainingPlanner.plan.span'),
                value: formatSpan(overview, t),
              }
            : {
                icon: 'schedule',
                label: t('trainingPlanner.plan.duration'),
                value: formatMinutes(overview.durationMinutes, t),
              },
          {
            icon: 'flag',
            label: t('trainingPlanner.plan.status'),
            value: card.statusLabel || '—',
            tone: statusTone(card.status),
          },
        ]}
      />
      <Tags {...card} />
      <Objectives text={overview.objectives} list={overallObjectives} />
      {!card.isAi && (warmup || cooldown) && (
        <Phases warmup={warmup} main={overview.mainDuration || null} cooldown={cooldown} />
      )}
      <OverlaySection icon="calendar_view_week" title={t('trainingPlanner.plan.schedule')} />
      <PlanScheduleView schedule={schedule} />
      {overview.customNotes !== '' && <OverlayNote icon="notes">{overview.customNotes}</OverlayNote>}
    </>
  );
}

/** Of what kind the plan is, and what it works on. */
function Tags({ planType, focusAreas }: PlanCard) {
  if (!planType && focusAreas.length === 0) return null;
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 6 }}>
      {planType !== '' && <Pill label={planType} color={colors.brandInk} background={colors.tintNavy} />}
      {focusAreas.map(({ id, name }) => (
        <Pill key={id} label={name} color={colors.accentInk} background={colors.tintGold} />
      ))}
    </View>
  );
}
