import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { ModuleHero, StatTile } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { MedalTally } from '../parts/MedalTally';
import { BySport } from './BySport';
import { OverTime } from './OverTime';
import type { TrophyReport } from './records';

export function ReportBody({ report }: { report: TrophyReport }) {
  const { t } = useTranslation();
  const { totalMedals, counts, countriesReached, sportsCovered } = report;
  return (
    <>
      <ModuleHero
        icon="military_tech"
        eyebrow={t('trophyTrail.overview.eyebrow')}
        title={String(totalMedals)}
        isFigure
        subtitle={t('trophyTrail.overview.heroSubtitle', {
          sports: t('trophyTrail.overview.sportCount', { count: sportsCovered }),
          countries: t('trophyTrail.overview.countryCount', { count: countriesReached }),
        })}
      >
        <MedalTally onNavy counts={counts} />
      </ModuleHero>
      <View style={styles.figures}>
        <StatTile
          style={styles.figure}
          icon="public"
          iconColor={colors.blueDeep}
          iconBg={colors.tintBlue}
          topBorderColor={colors.blueDeep}
          label={t('trophyTrail.overview.countriesReached')}
          value={countriesReached}
        />
        <StatTile
          style={styles.figure}
          icon="sports"
          iconColor={colors.greenDeep}
          iconBg={colors.tintGreen}
          topBorderColor={colors.greenDeep}
          label={t('trophyTrail.overview.sportsCovered')}
          value={sportsCovered}
        />
        <StatTile
          style={styles.figure}
          icon="groups"
          iconColor={colors.purple}
          iconBg={colors.tintPurple}
          topBorderColor={colors.purple}
          label={t('trophyTrail.overview.athletesWithMedals')}
          value={report.athletesWithMedals}
        />
        <StatTile
          style={styles.figure}
          icon="star"
          iconColor={colors.accentInk}
          iconBg={colors.tintGold}
          topBorderColor={colors.accentInk}
          label={t('trophyTrail.overview.starredAthletes')}
          value={report.starredAthletesWithMedals}
        />
        <StatTile
          style={styles.figure}
          icon="shield"
          iconColor={colors.orange}
          iconBg={colors.tintOrange}
          topBorderColor={colors.orange}
          label={t('trophyTrail.overview.teamsWithMedals')}
          value={report.teamsWithMedals}
        />
      </View>
      <OverTime {...report.overTime} />
      <BySport sports={report.bySport} />
    </>
  );
}

const styles = themedStyleSheet(() => ({
  figures: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  figure: { flexBasis: '40%' },
}));
