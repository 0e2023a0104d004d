import { useTranslation } from '@/i18n/useTranslation';
import { NoAccess } from '@/shell/chrome/NoAccess';
import { useSections } from '@/shell/params';
import { Page, TabStrip } from '@/shell/uiKit';

import { AnalyticsTab } from './analytics/AnalyticsTab';
import { AnomaliesTab } from './anomalies/AnomaliesTab';
import { CoachesTab } from './coaches/CoachesTab';
import { EvaluationsTab } from './evaluations/EvaluationsTab';
import { Hero } from './Hero';

const TABS = {
  coaches: { icon: 'sports', Tab: CoachesTab },
  evaluations: { icon: 'fact_check', Tab: EvaluationsTab },
  analytics: { icon: 'insights', Tab: AnalyticsTab },
  anomalies: { icon: 'radar', Tab: AnomaliesTab },
} as const;

/** How the club's coaches do, month by month, and whom somebody should look after. */
export function EvaluationsScreen() {
  const { t } = useTranslation();
  const { sections, shown, choose } = useSections('/coach-evaluations');
  const Tab = shown && TABS[shown].Tab;
  return (
    <Page title={t('coachEvaluations.title')} back>
      <Hero sections={sections} />
      {sections.length > 1 && (
        <TabStrip
          tabs={sections.map((key) => ({
            key,
            icon: TABS[key].icon,
            label: t(`coachEvaluations.tabs.${key}`),
          }))}
          shown={shown}
          onChoose={choose}
        />
      )}
      {Tab ? <Tab /> : <NoAccess path="/coach-evaluations" />}
    </Page>
  );
}
