import { useDeferredValue } from 'react';

import { useCanAccessFeature } from '@/core/accessHooks';
import { useTranslation } from '@/i18n/useTranslation';
import { Page, SegmentedControl } from '@/shell/uiKit';
import { useTabParam } from '@/ui/form/useTabParam';

import { AthletesTab } from './AthletesTab';
import { PlayersTab } from './PlayersTab';

const TABS = ['players', 'athletes'] as const;

/** The register of the people who play. */
export function AthletesScreen() {
  const { t } = useTranslation();
  const allowed = {
    players: useCanAccessFeature('athletes.players'),
    athletes: useCanAccessFeature('athletes.roster'),
  };
  const tabs = TABS.filter((tab) => allowed[tab]);
  const [chosen, choose] = useTabParam(TABS, 'players');
  const shown = tabs.find((tab) => tab === chosen) ?? tabs[0];
  // The segment answers the tap, its list follows.
  const drawn = useDeferredValue(shown);
  return (
    <Page title={t('athletes.pageTitle')} back>
      <SegmentedControl
        items={tabs.map((key) => ({ key, label: t(`athletes.tab.${key}`) }))}
        value={shown}
        onChange={choose}
      />
      {/* Each keeps its search, filter and page while the other one shows. */}
      {allowed.players && <PlayersTab shown={drawn === 'players'} />}
      {allowed.athletes && <AthletesTab shown={drawn === 'athletes'} />}
    </Page>
  );
}
