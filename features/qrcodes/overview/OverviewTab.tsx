import { View } from 'react-native';

import { grouped } from '@/core/words/numbers';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, CountTile, CountTiles, ProgressBar, QueryBoundary, Text } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { useQrOverview } from '../hooks';
import type { QrOverview } from '../records/overview';
import { RecentScans } from './RecentScans';

export function OverviewTab() {
  const { t } = useTranslation();
  const overview = useQrOverview();
  return (
    <QueryBoundary
      query={overview}
      loadingLabel={t('common.loading')}
      errorTitle={t('qrcodes.overviewLoadFailed')}
    >
      {overview.data && <Overview overview={overview.data} />}
    </QueryBoundary>
  );
}

function Overview({ overview }: { overview: QrOverview }) {
  const { t } = useTranslation();
  const { totalTaps, activeTaps, totalScans, scansByCategory } = overview;
  return (
    <>
      <CountTiles>
        <CountTile
          icon="qr_code_2"
          tone="positive"
          label={t('qrcodes.totalQrTaps')}
          value={totalTaps}
          detail={t('qrcodes.countActive', { count: activeTaps })}
        />
        <CountTile
          icon="qr_code_scanner"
          label={t('qrcodes.totalScans')}
          value={grouped(totalScans)}
          detail={t('qrcodes.allTime')}
        />
      </CountTiles>
      {scansByCategory.length > 0 && (
        <Card style={styles.card}>
          <Text accessibilityRole="header" size="title" weight="extrabold">
            {t('qrcodes.scansByCategory')}
          </Text>
          {scansByCategory.map(({ name, count, pct }, place) => (
            <View key={place} accessible style={styles.category}>
              <View style={styles.line}>
                <Text size="small" weight="semibold" style={styles.words}>
                  {name}
                </Text>
                <Text size="small" weight="extrabold">
                  {count}
                </Text>
              </View>
              <ProgressBar pct={pct} height={8} />
            </View>
          ))}
        </Card>
      )}
      <RecentScans scans={overview.recentActivity} />
    </>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 12 },
  category: { gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  // In a browser a long word would take the room of the count.
  words: { flex: 1, minWidth: 0 },
}));
