import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { DetailGrid, DetailSheet, OverlaySection, OverlayNote } from '@/shell/uiKit';
import type { SheetAction } from '@/shell/uiKit';

import { Objectives } from '../Objectives';
import { Phases } from '../Phases';
import type { PlanRequest } from '../records/requests';
import { PlanScheduleView } from '../schedule/PlanScheduleView';
import {
  decisionNote,
  formatMinutes,
  formatSpan,
  groupExercisesByDate,
  statusOf,
  teamOf,
  titleOf,
} from '../words';

interface Props {
  /** The sheet is open while there is one. */
  request: PlanRequest | undefined;
  onClose: () => void;
  actions: SheetAction[];
}

/** A request in full. */
export function RequestDetailSheet({ request, onClose, actions }: Props) {
  const { t } = useTranslation();
  const note = request && decisionNote(request, t);
  return (
    <DetailSheet
      visible={request !== undefined}
      onClose={onClose}
      actions={actions}
      eyebrow={t(request?.isAi ? 'trainingPlanner.plan.aiEyebrow' : 'trainingPlanner.plan.manualEyebrow')}
      icon={request?.isAi ? 'smart_toy' : 'fact_check'}
      title={request ? titleOf(request, t) : ''}
      subtitle={request && inOneLine([request.requesterName, teamOf(request)])}
      status={request && statusOf(request, t)}
    >
      {request && (
        <>
          <Facts request={request} />
          {note && <OverlayNote icon={note.icon}>{note.text}</OverlayNote>}
          <Content request={request} />
        </>
      )}
    </DetailSheet>
  );
}

function Facts({ request }: { request: PlanRequest }) {
  const { t } = useTranslation();
  const { label, tone } = statusOf(request, t);
  return (
    <DetailGrid
      items={[
        {
          icon: 'person',
          label: t('trainingPlanner.requests.requester'),
          value: request.requesterName || '—',
        },
        {
          icon: 'schedule',
          label: t('trainingPlanner.requests.submitted'),
          value: longDate(request.createdAt) || '—',
        },
        request.isAi
          ? {
              icon: 'calendar_view_week',
              label: t('trainingPlanner.plan.span'),
              value: formatSpan(request.content, t),
            }
          : {
              icon: 'schedule',
              label: t('trainingPlanner.plan.duration'),
              value: formatMinutes(request.content.duration, t),
            },
        { icon: 'flag', label: t('trainingPlanner.requests.status'), value: label, tone },
      ]}
    />
  );
}

function Content({ request }: { request: PlanRequest }) {
  const { t } = useTranslation();
  const schedule = <OverlaySection icon="calendar_view_week" title={t('trainingPlanner.plan.schedule')} />;
  if (request.isAi) {
    const { overallObjectives, microCycles, customNotes } = request.content;
    return (
      <>
        <Objectives text={overallObjectives.length > 0 ? '' : '—'} list={overallObjectives} />
        {schedule}
        <PlanScheduleView schedule={{ isAi: true, weeks: microCycles }} />
        {customNotes !== '' && <OverlayNote icon="notes">{customNotes}</OverlayNote>}
      </>
    );
  }
  const { content } = request;
  return (
    <>
      <Objectives text={content.objectives || '—'} />
      <Phases
        warmup={{ duration: content.warmupDuration, description: content.warmupDescription }}
        main={content.mainDuration}
        cooldown={{ duration: content.coolDownDuration, description: content.coolDownDescription }}
      />
      {schedule}
      <PlanScheduleView schedule={{ isAi: false, days: groupExercisesByDate(content.exercises) }} />
    </>
  );
}
