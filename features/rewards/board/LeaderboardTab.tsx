import { useTranslation } from '@/i18n/useTranslation';
import { useSections } from '@/shell/params';
import { SegmentedControl } from '@/shell/uiKit';

import { RulesSection } from '../rules/RulesSection';
import { StatisticsSection } from '../statistics/StatisticsSection';
import { Board } from './Board';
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
      {shown === 'config' && <RulesSection />}
      {shown && shown !== 'statistics' && shown !== 'config' && <Board key={shown} kind={shown} />}
    </>
  );
}
