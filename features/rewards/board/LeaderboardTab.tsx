import { useTranslation } from '@/i18n/useTranslation';
import { useSections } from '@/shell/params';
import { SegmentedControl } from '@/shell/uiKit';

import { ConfigSection } from '../configuration/ConfigSection';
import { StatisticsSection } from '../statistics/StatisticsSection';
import { LeaderboardSection } from './LeaderboardSection';
import { TopStats } from './TopStats';

/** Who has earned most, by what rules, and what that says of the club. */
export function LeaderboardTab() {
  const { t } = useTranslation();
  const { sections, shown, choose } = useSections('/rewards');
  return (
    <>
      <TopStats />
      {sections.length > 0 && (
        <SegmentedControl
          scrollable
          items={sections.map((key) => ({ key, label: t(`rewards.sections.${key}`) }))}
          value={shown}
          onChange={choose}
        />
      )}
      {shown === 'statistics' && <StatisticsSection />}
      {shown === 'config' && <ConfigSection />}
      {shown && shown !== 'statistics' && shown !== 'config' && (
        <LeaderboardSection key={shown} kind={shown} />
      )}
    </>
  );
}
