import { formatTime } from '@/core/dates/timeValues';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { IconChip } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { sessionTypeName } from '../landing/days';
import { LandingList } from '../landing/LandingList';
import { LandingRow } from '../landing/LandingRow';
import type { UpcomingItem } from './records';

export function ComingUp({ items }: { items: UpcomingItem[] }) {
  const { t } = useTranslation();
  const open = useWayTo()('/schedule');
  const look = { background: colors.tintBlue, color: colors.blueDeep };
  return (
    <LandingList
      icon="schedule"
      iconBg={look.background}
      iconColor={look.color}
      title={t('dashboard.athleteHome.comingUp')}
      onPress={open}
      rows={items}
      empty={t('dashboard.athleteHome.noComingUp')}
    >
      {({ title, date, time, teamName }, index) => (
        <LandingRow
          key={index}
          start={<IconChip name="event" {...look} />}
          title={sessionTypeName(t, title)}
          detail={inOneLine([longDate(date), formatTime(time), teamName])}
          onPress={open}
        />
      )}
    </LandingList>
  );
}
