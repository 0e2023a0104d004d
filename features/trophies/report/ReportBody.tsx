import { grouped } from '@/core/words/numbers';
import { useTranslation } from '@/i18n/useTranslation';
import { CountTile, CountTiles, ModuleHero } from '@/shell/uiKit';
import { colors } from '@/theme';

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
        title={grouped(totalMedals)}
        isFigure
        subtitle={t('trophyTrail.overview.heroSubtitle', {
          sports: sportsCovered,
          countries: countriesReached,
        })}
      >
        <MedalTally onNavy counts={counts} />
      </ModuleHero>
      <CountTiles>
        <CountTile
          icon="public"
          look={{ color: colors.blueDeep, background: colors.tintBlue }}
          label={t('trophyTrail.overview.countriesReached')}
          value={countriesReached}
        />
        <CountTile
          icon="sports"
          look={{ color: colors.greenDeep, background: colors.tintGreen }}
          label={t('trophyTrail.overview.sportsCovered')}
          value={sportsCovered}
        />
        <CountTile
          icon="groups"
          look={{ color: colors.purple, background: colors.tintPurple }}
          label={t('trophyTrail.overview.athletesWithMedals')}
          value={report.athletesWithMedals}
        />
        <CountTile
          icon="star"
          look={{ color: colors.accentInk, background: colors.tintGold }}
          label={t('trophyTrail.overview.starredAthletes')}
          value={report.starredAthletesWithMedals}
        />
        <CountTile
          icon="shield"
          look={{ color: colors.orange, background: colors.tintOrange }}
          label={t('trophyTrail.overview.teamsWithMedals')}
          value={report.teamsWithMedals}
        />
      </CountTiles>
      <OverTime {...report.overTime} />
      <BySport sports={report.bySport} />
    </>
  );
}
