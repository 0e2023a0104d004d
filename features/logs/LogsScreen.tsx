import { useTranslation } from '@/i18n/useTranslation';
import { useSections } from '@/shell/params';
import { Page, TabStrip } from '@/shell/uiKit';

import { ActivityTab } from './ActivityTab';
import { SecurityTab } from './SecurityTab';

const TABS = {
  activity: { icon: 'history', label: 'logs.tabs.activity', Tab: ActivityTab },
  security: { icon: 'shield', label: 'logs.tabs.security', Tab: SecurityTab },
} as const;

/** What the club's server has noted down by itself. */
export function LogsScreen() {
  const { t } = useTranslation();
  const { sections, shown, choose } = useSections('/logs');
  const Tab = shown && TABS[shown].Tab;
  return (
    <Page back title={t('logs.title')} withFloatingNav={false}>
      {sections.length > 1 && (
        <TabStrip
          tabs={sections.map((key) => ({ key, icon: TABS[key].icon, label: t(TABS[key].label) }))}
          shown={shown}
          onChoose={choose}
        />
      )}
      {Tab && <Tab />}
    </Page>
  );
}
