import { useTranslation } from '@/i18n/useTranslation';
import { useSections } from '@/shell/params';
import { Page, TabStrip } from '@/shell/uiKit';

import { OverviewTab } from './injuries/OverviewTab';
import { MedicationTab } from './medication/MedicationTab';
import { MyMedicationTab } from './medication/MyMedicationTab';

const TABS = {
  overview: { icon: 'personal_injury', label: 'medical.tab.overview', Tab: OverviewTab },
  medication: { icon: 'medication', label: 'medical.tab.medication', Tab: MedicationTab },
  myMedication: { icon: 'person', label: 'medical.tab.myMedication', Tab: MyMedicationTab },
} as const;

/** The health of the club's players. */
export function MedicalScreen() {
  const { t } = useTranslation();
  const { sections, shown, choose } = useSections('/medical');
  const Tab = shown && TABS[shown].Tab;
  return (
    <Page title={t('medical.pageTitle')} back>
      <TabStrip
        tabs={sections.map((key) => ({ key, icon: TABS[key].icon, label: t(TABS[key].label) }))}
        shown={shown}
        onChoose={choose}
      />
      {Tab && <Tab />}
    </Page>
  );
}
