import { useTranslation } from '@/i18n/useTranslation';
import { Card, CountTile, CountTiles, FigureBar } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { Report } from '../parts/Report';
import { Section } from '../parts/Section';
import { usePlayerKpis } from './hooks';
import { KpiList } from './KpiList';

/** How the player is rated. */
export function KpisTab({ playerId }: { playerId: string }) {
  const { t } = useTranslation();
  const report = usePlayerKpis(playerId);
  return (
    <Report query={report}>
      {({ averageScore, totalKpis, categories, kpis }) => (
        <>
          <CountTiles>
            <CountTile icon="speed" label={t('player.kpis.averageScore')} value={averageScore} />
            <CountTile icon="list_alt" tone="info" label={t('player.kpis.total')} value={totalKpis} />
          </CountTiles>
          <Section icon="category" title={t('player.kpis.categories')} count={categories.length}>
            <Card style={styles.bars}>
              {categories.map(({ name, percent }) => (
                <FigureBar key={name} label={name} value={percent} />
              ))}
            </Card>
          </Section>
          <KpiList playerId={playerId} kpis={kpis} icon="speed" title={t('player.kpis.title')} />
        </>
      )}
    </Report>
  );
}

const styles = themedStyleSheet(() => ({ bars: { gap: 14 } }));
