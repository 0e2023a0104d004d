/*
 * Frames the three attendance views as tabs and shows one of them at a time. The user's access
 * rights decide which tabs exist, the tab parameter which one is wanted, and the route's other
 * parameters where the sheet starts.
 */
import { useLocalSearchParams } from 'expo-router';
import { StyleSheet } from 'react-native';

import { useCanAccessFeature } from '@/core/accessHooks';
import { useTranslation } from '@/i18n/useTranslation';
import { Page } from '@/shell/uiKit';
import { useTabParam } from '@/ui/form/useTabParam';
import { TabStrip } from '@/ui/surface/TabStrip';

import { AttendanceReportTab } from './report/AttendanceReportTab';
import { AttendanceSheetTab } from './sheet/AttendanceSheetTab';
import { TeamCalendarTab } from './teamCalendar/TeamCalendarTab';

/**
 * The order counts twice: it is that of the strip, and the first allowed tab is the fallback.
 */
const TABS = ['report', 'calendar', 'sheet'] as const;
const ICONS = { report: 'insights', calendar: 'calendar_month', sheet: 'grid_on' } as const;

/** Who came to training: in figures, by team, and mark by mark. */
export function AttendanceScreen() {
  const { t } = useTranslation();
  // Written out one by one because hooks must run in the same order on every render, which a
  // filter over a changing list could not promise.
  const allowed = {
    report: useCanAccessFeature('attendance.report'),
    calendar: useCanAccessFeature('attendance.calendar'),
    sheet: useCanAccessFeature('attendance.sheet'),
  };
  const tabs = TABS.filter((tab) => allowed[tab]);
  const [chosen, choose] = useTabParam(TABS, 'report');
  // A wanted tab that isn't allowed gives way to the first that is: "calendar" wanted with just
  // the sheet allowed shows the sheet. With no tab allowed this is undefined and no view is drawn.
  const shown = tabs.find((tab) => tab === chosen) ?? tabs[0];
  // The three values also form the sheet's key, so a link to another day, team or session mounts a
  // new sheet that starts from them instead of keeping the old one's state.
  const { date, team_id, session_id } = useLocalSearchParams<Record<string, string>>();
  return (
    <Page
      title={t('attendanceTabs.title')}
      back
      scroll={shown !== 'sheet'}
      contentStyle={shown === 'sheet' && styles.list}
    >
      <TabStrip
        tabs={tabs.map((key) => ({ key, icon: ICONS[key], label: t(`attendanceTabs.tab.${key}`) }))}
        shown={shown}
        onChoose={choose}
      />
      {shown === 'report' && <AttendanceReportTab />}
      {shown === 'calendar' && <TeamCalendarTab />}
      {shown === 'sheet' && (
        <AttendanceSheetTab
          key={`${date} ${team_id} ${session_id}`}
          initialDate={date}
          initialTeamId={team_id}
          initialSessionId={session_id}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  /** The sheet scrolls by itself, to the edge of the screen. */
  list: { gap: 13, paddingHorizontal: 18, paddingBottom: 0 },
});
