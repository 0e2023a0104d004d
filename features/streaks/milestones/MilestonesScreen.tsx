import { View } from 'react-native';

import { useMilestones } from '@/data/loyalty/hooks';
import { useTranslation } from '@/i18n/useTranslation';

import { PageHead } from '../look/PageHead';
import { StreakPage } from '../StreakPage';
import { Stop } from './Stop';

/** The days of a streak that bring something of their own, one after the other. */
export function MilestonesScreen() {
  const { t } = useTranslation();
  const road = useMilestones();
  const { milestones = [], currentStreak: count = 0 } = road.data ?? {};
  const next = milestones.find(({ achieved }) => !achieved);
  const title = t('streaks.milestones.title');
  return (
    <StreakPage title={title} query={road}>
      <PageHead title={title} hint={t('streaks.milestones.subtitle', { count })} />
      <View>
        {milestones.map((stop, place) => (
          <Stop
            key={stop.id}
            stop={stop}
            state={stop.achieved ? 'reached' : stop === next ? 'next' : 'coming'}
            last={place === milestones.length - 1}
          />
        ))}
      </View>
    </StreakPage>
  );
}
