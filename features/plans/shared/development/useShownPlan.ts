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
  const all = plans.data ?? [];
  const meant =
    subject &&
    (subject.planId
      ? all.find(({ id, noId }) => !noId && id === subject.planId)
      : planMeant(all, { ...subject, title: given.doc?.title || title }));
  // A player's only plan may be filed under another team.
  const only = subject && !subject.planId && all.length === 1 ? all.find(({ noId }) => !noId) : undefined;
  const listed = meant ?? only;
  const planId = subject?.planId || listed?.id || '';
  const known = [given, listed].find(hasContent);
  const single = useDevelopmentPlan(planId, visible && !known && !plans.isLoading);
  const content = known ?? (hasContent(single.data) ? single.data : undefined);
  return {
    planId,
    /** It is this one: nobody must delete another. */
    isCertain: Boolean(subject?.planId || meant),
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
