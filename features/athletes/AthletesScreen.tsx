import { useDeferredValue } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { useSections } from '@/shell/params';
import { Page, SegmentedControl } from '@/shell/uiKit';

import { AthletesTab } from './AthletesTab';
import { PlayersTab } from './PlayersTab';

/** The register of the people who play. */
export function AthletesScreen() {
  const { t } = useTranslation();
  const { sections, shown, choose } = useSections('/athletes');
  // The segment answers the tap, its list follows.
  const drawn = useDeferredValue(shown);
  return (
    <Page title={t('athletes.pageTitle')} back>
      <SegmentedControl
        items={sections.map((key) => ({ key, label: t(`athletes.tab.${key}`) }))}
        value={shown}
        onChange={choose}
      />
      {/* Each keeps its search, filter and page while the other one shows. */}
      {sections.includes('players') && <PlayersTab shown={drawn === 'players'} />}
      {sections.includes('athletes') && <AthletesTab shown={drawn === 'athletes'} />}
    </Page>
  );
}
