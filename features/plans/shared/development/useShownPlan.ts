import type { DevPlanContent } from '@/data/plans/development/document';
import { useDevelopmentPlan, usePlayerDevelopmentPlans } from '@/data/plans/development/hooks';
import { planMeant } from '@/data/plans/development/records';

/** Whose plan is shown. */
export interface DevPlanSubject {
  /** Empty where the caller doesn't know it: then it is looked for among the player's plans. */
  planId?: string;
  playerId: string;
  playerName: string;
  teamId: string;
  weaknesses: readonly string[];
  createdAt: string;
}

const hasContent = (plan: DevPlanContent | null | undefined) =>
  !!plan && (plan.doc !== null || plan.html !== '');

/** What there is of a plan: callers know its content or its id, seldom both. */
export function useShownPlan(
  visible: boolean,
  given: DevPlanContent,
  title: string,
  subject: DevPlanSubject | null,
) {
  const plans = usePlayerDevelopmentPlans(subject?.playerId ?? '', visible);
  const listed =
    subject &&
    (subject.planId
      ? plans.data?.find(({ id, noId }) => !noId && id === subject.planId)
      : planMeant(plans.data ?? [], { ...subject, title: given.doc?.title || title }));
  const planId = subject?.planId || listed?.id || '';
  const known = [given, listed].find(hasContent);
  const single = useDevelopmentPlan(planId, visible && !known && !plans.isLoading);
  const content = known ?? (hasContent(single.data) ? single.data : undefined);
  return {
    planId,
    /** As the club has it: undefined while that is read, empty when it can't be told. */
    ownTitle: plans.isLoading ? undefined : ((listed ?? single.data)?.title ?? ''),
    doc: content?.doc ?? null,
    html: content?.html ?? '',
    /** Unknown while the plan itself isn't read. */
    progress: (listed ?? single.data)?.progress,
    /** What has to be read before anything can be shown. */
    reads: content ? [] : [plans, single],
  };
}
