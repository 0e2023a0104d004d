import { useDeferredValue } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { useSections } from '@/shell/params';
import { Page, SegmentedControl } from '@/shell/uiKit';

import { BoardTab } from './board/BoardTab';
import { MembersTab } from './club/MembersTab';
import { UsersTab } from './users/UsersTab';

const TABS = {
  system: 'members.tabSystemUsers',
  board: 'members.tabBoard',
  club: 'members.tabClubMembers',
} as const;

/** The club's registers of people, beside that of its players. */
export function MembersScreen() {
  const { t } = useTranslation();
  const { sections, shown, choose } = useSections('/members');
  // The segment answers the tap, its list follows.
  const drawn = useDeferredValue(shown);
  return (
    <Page title={t('members.pageTitle')} back>
      <SegmentedControl
        items={sections.map((key) => ({ key, label: t(TABS[key]) }))}
        value={shown}
        onChange={choose}
      />
      {/* Each keeps its search, filter and page while another one shows. */}
      {sections.includes('system') && <UsersTab shown={drawn === 'system'} />}
      {sections.includes('board') && <BoardTab shown={drawn === 'board'} />}
      {sections.includes('club') && <MembersTab shown={drawn === 'club'} />}
    </Page>
  );
}
