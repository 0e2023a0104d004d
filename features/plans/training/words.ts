import type { Translate } from '@/i18n/translator';
import type { Tone } from '@/shell/uiKit';

import type { ManualExercise, PlanRequest, RequestStatus } from './records/requests';
import type { ScheduleDay } from './records/schedule';

const TONES: Record<string, Tone> = {
  approved: 'positive',
  active: 'positive',
  pending: 'warning',
  rejected: 'negative',
  returned: 'info',
};

/** From the server's code, in whatever letters it comes. */
export const statusTone = (status: string): Tone => TONES[status.toLowerCase()] ?? 'neutral';

export const statusLabel = (status: RequestStatus, t: Translate): string =>
  t(`trainingPlanner.status.${status.toLowerCase() as Lowercase<RequestStatus>}`);

/** How a request's status is shown, wherever it is. */
export const statusOf = ({ status }: PlanRequest, t: Translate) => ({
  label: statusLabel(status, t),
  tone: statusTone(status),
});

export const titleOf = ({ isAi, content }: PlanRequest, t: Translate): string =>
  (isAi ? content.planName : content.title) || t('trainingPlanner.requests.untitled');

export const teamOf = (request: PlanRequest): string => (request.isAi ? '' : request.content.teamName);

/** Why an approver said no, if one did. */
export function decisionNote({ status, ...request }: PlanRequest, t: Translate) {
  const someone = t('trainingPlanner.plans.anApprover');
  if (status === 'Rejected' && request.rejectionReason) {
    const words = { by: request.rejectedByName || someone, reason: request.rejectionReason };
    return { icon: 'cancel', text: t('trainingPlanner.requests.rejectionNote', words) } as const;
  }
  if (status === 'Returned' && request.returnReason) {
    const words = { by: request.returnedByName || someone, reason: request.returnReason };
    return { icon: 'undo', text: t('trainingPlanner.requests.returnNote', words) } as const;
  }
  return null;
}

export function formatMinutes(minutes: number, t: Translate): string {
  const [hours, rest] = [Math.floor(minutes / 60), minutes % 60];
  if (minutes <= 0) return t('trainingPlanner.duration.none');
  if (hours === 0) return t('trainingPlanner.duration.minutes', { count: rest });
  if (rest === 0) return t('trainingPlanner.duration.hours', { count: hours });
  return t('trainingPlanner.duration.hoursMinutes', { hours, minutes: rest });
}

interface Span {
  durationWeeks: number;
  durationDays: number;
}

export function formatSpan({ durationWeeks: weeks, durationDays: days }: Span, t: Translate): string {
  const parts = [
    weeks > 0 && t('trainingPlanner.duration.weeksShort', { count: weeks }),
    days > 0 && t('trainingPlanner.duration.daysShort', { count: days }),
  ];
  return parts.filter(Boolean).join(' ') || t('trainingPlanner.duration.none');
}

/** The exercises of a request, as the schedule of a plan has them. */
export function groupExercisesByDate(exercises: readonly ManualExercise[]): ScheduleDay[] {
  const days = [...new Set(exercises.map(({ date }) => date))].sort();
  return days.map((day) => ({
    day,
    sessions: exercises
      .filter(({ date }) => date === day)
      .sort((a, b) => a.order - b.order)
      .map((entry) => ({
        exercise: entry.exercise,
        loadIntensity: entry.load_intensity,
        repetitions: entry.repetitions,
        restPeriod: entry.rest_period,
      })),
  }));
}

/** A written and a generated request may have the same number. */
export const isSameRequest = (one: PlanRequest, other: PlanRequest): boolean =>
  one.id === other.id && one.isAi === other.isAi && !one.noId && !other.noId;

/** So lists tell them apart, too. */
export const requestRows = (requests: readonly PlanRequest[]) =>
  requests.map((request) => ({ id: `${request.isAi ? 'ai' : 'manual'}-${request.id}`, request }));
