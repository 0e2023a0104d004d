import { View } from 'react-native';

import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { FigureBar, Pill, scale } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

import { LandingList } from '../landing/LandingList';
import { LandingRow } from '../landing/LandingRow';
import { exactPercent } from '../landing/percentText';
import { ScoreBadge } from '../landing/ScoreBadge';
import type { TeamPerformance, Weakness } from './records';

export function TeamPerformances({ teams }: { teams: TeamPerformance[] }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <LandingList
      icon="insights"
      title={t('dashboard.coachHome.teamPerformance')}
      onPress={wayTo('/sports')}
      rows={teams}
    >
      {({ id, name, sport, avgScore, attendancePercentage, weaknesses }, index) => (
        <LandingRow
          key={id || index}
          title={name}
          detail={sport}
          end={avgScore !== null && <ScoreBadge score={avgScore} />}
          onPress={wayTo('/team-detail', { id, name })}
          a11yLabel={t('dashboard.a11y.openTeam', { name })}
        >
          {attendancePercentage !== null && (
            <FigureBar
              label={t('dashboard.coachHome.attendance')}
              value={attendancePercentage}
              color={colors.green}
            />
          )}
          {weaknesses.length > 0 && (
            <View style={styles.pills}>
              {weaknesses.map((weakness, place) => (
                <Pill
                  key={place}
                  icon="trending_down"
                  label={weaknessLabel(weakness)}
                  color={colors.orange}
                  background={colors.tintOrange}
                />
              ))}
            </View>
          )}
        </LandingRow>
      )}
    </LandingList>
  );
}

const weaknessLabel = ({ name, percentage }: Weakness) =>
  inOneLine([name, percentage !== null && exactPercent(percentage)]);

const styles = themedStyleSheet(() => ({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: scale(6) },
}));
