import type { ReactNode } from 'react';

import type { MonthOfYear } from '@/core/dates/months';
import { useTranslation } from '@/i18n/useTranslation';
import { DashboardHero, MonthNav } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';

import { percentText } from '../landing/percentText';
import type { AthleteLanding } from './records';

interface Props extends MonthOfYear {
  eyebrow: string;
  title: string;
  subtitle: string;
  icon: IconName;
  /** Absent while it is read, and when that has failed. */
  athlete: AthleteLanding | undefined;
  loading: boolean;
  onChangeMonth: (month: MonthOfYear) => void;
  children?: ReactNode;
}

export function AthleteHero({ athlete, loading, month, year, onChangeMonth, children, ...words }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const count = (
    key: 'performance' | 'attendance' | 'injuries',
    value: string | number | undefined,
    onPress?: () => void,
  ) => ({ key, label: t(`dashboard.athleteHome.${key}`), value: value ?? '—', loading: !athlete, onPress });
  return (
    <DashboardHero
      {...words}
      counts={
        athlete || loading
          ? [
              count('performance', percentText(athlete?.overallPerformance), wayTo(...teamsOf(athlete))),
              count('attendance', percentText(athlete?.attendance.percentage), wayTo('/attendance')),
              count('injuries', athlete?.injuries.ongoing, wayTo('/medical')),
            ]
          : []
      }
      footer={
        <MonthNav
          month={month}
          year={year}
          onChange={(next, ofYear) => onChangeMonth({ month: next, year: ofYear })}
        />
      }
    >
      {children}
    </DashboardHero>
  );
}

/** Where an athlete's teams are shown: the only one by itself. */
export function teamsOf(athlete: AthleteLanding | undefined): [path: string, params?: object] {
  const [team, second] = athlete?.teams ?? [];
  return team && !second ? ['/team-detail', team] : ['/sports'];
}
