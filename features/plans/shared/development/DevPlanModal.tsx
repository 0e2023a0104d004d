import type { DevPlanDoc } from '@/data/plans/development/document';
import { useTranslation } from '@/i18n/useTranslation';
import { HtmlPage } from '@/platform/HtmlPage';
import { DetailSheet, EmptyState, QueryBoundary } from '@/shell/uiKit';

import { PlanDocument } from './PlanDocument';
import { planPage } from './planPage';
import { usePlanActions } from './usePlanActions';
import { useShownPlan } from './useShownPlan';
import type { DevPlanSubject } from './useShownPlan';

export type { DevPlanSubject };

interface Props {
  visible: boolean;
  /** Stands in for the title of a plan that has none. */
  title: string;
  /** What the caller knows of the plan's content; the rest is read. */
  html?: string;
  doc?: DevPlanDoc | null;
  /** Without one the plan can only be looked at. */
  subject?: DevPlanSubject | null;
  onClose: () => void;
}

/** One development plan, to be read, handed on, made anew or deleted. */
export function DevPlanModal({ visible, title, html = '', doc = null, subject = null, onClose }: Props) {
  const { t } = useTranslation();
  const plan = useShownPlan(visible, { doc, html }, title, subject);
  const name = plan.doc?.title || title;
  const actions = usePlanActions({ ...plan, title: name, subject, onClose });
  const isPage = !plan.doc && plan.html !== '';
  const progress =
    plan.progress === undefined ? '' : t('aiPlans.plan.progress', { pct: Math.round(plan.progress) });
  return (
    <DetailSheet
      fullScreen="cross"
      visible={visible}
      onClose={onClose}
      icon="track_changes"
      eyebrow={t('aiPlans.plan.eyebrow')}
      title={name}
      tags={plan.doc ? [plan.doc.sport, progress].filter(Boolean) : []}
      scroll={!isPage}
      bodyStyle={isPage && { paddingVertical: 0, paddingHorizontal: 0 }}
      actions={plan.doc || isPage ? actions : []}
    >
      {isPage ? (
        <HtmlPage html={planPage(plan.html)} label={name} />
      ) : (
        <QueryBoundary
          query={plan.reads}
          loadingLabel={t('aiPlans.list.loading')}
          empty={!plan.doc && <EmptyState compact icon="description" title={t('aiPlans.plan.empty')} />}
        >
          {plan.doc && <PlanDocument doc={plan.doc} />}
        </QueryBoundary>
      )}
    </DetailSheet>
  );
}
