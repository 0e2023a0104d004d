import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Icon, Line, Lines, Text } from '@/shell/uiKit';
import { colors } from '@/theme';

import type { DashboardEvent } from '../records/dashboard';

export function UpcomingEvents({ events }: { events: readonly DashboardEvent[] }) {
  const { t } = useTranslation();
  return (
    <Lines>
      {events.map(({ title, date }, index) => (
        // Events of two kinds may have the same number.
        <Line key={index}>
          <Icon name="event" size={18} color={colors.brandInk} />
          <Text weight="bold" numberOfLines={1} style={{ flex: 1 }}>
            {title || t('trainingPlanner.dashboard.untitledEvent')}
          </Text>
          <Text size="small" color={colors.muted}>
            {longDate(date)}
          </Text>
        </Line>
      ))}
    </Lines>
  );
}
