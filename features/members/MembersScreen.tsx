import { useDeferredValue } from 'react';

import { ScreenInView, useScreenInView } from '@/core/screenInView';
import { useTranslation } from '@/i18n/useTranslation';
import { useSections } from '@/shell/params';
import { Page, SegmentedControl } from '@/shell/uiKit';

import { BoardTab } from './board/BoardTab';
import { MembersTab } from './club/MembersTab';
import { UsersTab } from './users/UsersTab';

const TABS = {
  system: { label: 'members.tabSystemUsers', Tab: UsersTab },
  board: { label: 'members.tabBoard', Tab: BoardTab },
  club: { label: 'members.tabClubMembers', Tab: MembersTab },
} as const;

/** The club's registers of people, beside that of its players. */
export function MembersScreen() {
  const { t } = useTranslation();
  const { sections, shown, choose } = useSections('/members');
  // The segment answers the tap, its list follows.
  const drawn = useDeferredValue(shown);
  const inView = useScreenInView();
  return (
    <Page title={t('members.pageTitle')} back>
      <SegmentedControl
        items={sections.map((key) => ({ key, label: t(TABS[key].label) }))}
        value={shown}
        onChange={choose}
      />
      {/* Each keeps its search, filter and page while another one shows, and reads nothing. */}
      {sections.map((key) => {
        const { Tab } = TABS[key];
        return (
          <ScreenInView key={key} value={inView && drawn === key}>
            <Tab shown={drawn === key} />
          </ScreenInView>
        );
      })}
    </Page>
  );
}
