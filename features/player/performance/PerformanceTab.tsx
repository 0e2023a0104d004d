import { useTranslation } from '@/i18n/useTranslation';
import { Card, CountTile, CountTiles, FigureBar } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { Insights } from '../parts/Insights';
import { Report } from '../parts/Report';
import { Section } from '../parts/Section';
import { useReport } from '../reports';
import { Evaluations } from './Evaluations';
import { toPerformance } from './records';

/** How the player does, all in all. */
export function PerformanceTab({ playerId }: { playerId: string }) {
  const { t } = useTranslation();
  const report = useReport('performance', playerId, toPerformance);
  return (
    <Report query={report}>
      {({ average, strengths, moderate, weakness, topTeam, balance, recommendation, teams }) => (
        <>
          <CountTiles>
            <CountTile icon="trending_up" label={t('player.performance.average')} value={average} />
            <CountTile
              icon="arrow_upward"
              tone="positive"
              label={t('player.performance.strengths')}
              value={strengths.count}
              detail={strengths.share}
            />
            <CountTile
              icon="remove"
              tone="warning"
              label={t('player.performance.moderate')}
              value={moderate.count}
              detail={t('player.performance.midRange')}
            />
            <CountTile
              icon="arrow_downward"
              tone="negative"
              label={t('player.performance.needsWork')}
              value={weakness.count}
              detail={weakness.share}
            />
          </CountTiles>
          <Insights
            rows={[
              { icon: 'star', label: t('player.performance.topTeam'), text: topTeam },
              { icon: 'balance', label: t('player.performance.balance'), text: balance },
              {
                icon: 'tips_and_updates',
                label: t('player.performance.recommendation'),
                text: recommendation,
              },
            ]}
          />
          <Section icon="groups" title={t('player.performance.teams')} count={teams.length}>
            <Card style={styles.bars}>
              {teams.map(({ name, percent }, index) => (
                <FigureBar
                  key={index}
                  label={name || t('player.performance.team')}
                  value={percent}
                  text={`${Math.round(percent)}%`}
                  color={barColor(percent)}
                />
              ))}
            </Card>
          </Section>
          <Evaluations playerId={playerId} />
        </>
      )}
    </Report>
  );
}

function barColor(percent: number): string {
  if (percent >= 60) return colors.green;
  return percent >= 40 ? colors.gold : colors.red;
}

const styles = themedStyleSheet(() => ({ bars: { gap: 14 } }));
