import { Pressable, ScrollView, View } from 'react-native';

import { useKpiMetrics } from '@/data/kpis/hooks';
import type { Kpi } from '@/data/kpis/records';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheet, DetailRow, Icon, IconChip, QueryBoundary, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  /** The sheet is open while there is one. */
  kpi: Kpi | undefined;
  onClose: () => void;
}

export function KpiDetailsSheet({ kpi, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheet
      visible={kpi !== undefined}
      onClose={onClose}
      closeLabel={t('sports.kpiSheet.a11yClose')}
      label={kpi?.name}
      contentStyle={styles.sheet}
    >
      {kpi && (
        <>
          <Head name={kpi.name} onClose={onClose} />
          <ScrollView showsVerticalScrollIndicator={false} style={styles.body}>
            {(kpi.sport || kpi.category) !== '' && (
              <View style={styles.box}>
                {kpi.sport !== '' && <DetailRow label={t('sports.sport')} value={kpi.sport} />}
                {kpi.category !== '' && (
                  <DetailRow label={t('sports.kpiForm.category')} value={kpi.category} />
                )}
              </View>
            )}
            <Text
              size="caption"
              weight="extrabold"
              tracking={1.2}
              color={colors.muted}
              style={styles.caption}
            >
              {t('sports.kpiSheet.metrics')}
            </Text>
            <Metrics kpi={kpi} />
          </ScrollView>
        </>
      )}
    </BottomSheet>
  );
}

function Head({ name, onClose }: { name: string; onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.head}>
      <IconChip name="leaderboard" size={44} background={colors.navy} color={colors.gold} />
      <View style={styles.words}>
        <Text size="micro" weight="extrabold" tracking={1.2} color={colors.accentInk}>
          {t('sports.kpiSheet.eyebrow')}
        </Text>
        <Text size="heading" weight="extrabold" accessibilityRole="header">
          {name}
        </Text>
      </View>
      <Pressable
        onPress={onClose}
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
        style={({ pressed }) => [styles.close, pressed && styles.pressed]}
      >
        <Icon name="close" size={20} color={colors.mutedAlt} />
      </Pressable>
    </View>
  );
}

function Metrics({ kpi }: { kpi: Kpi }) {
  const { t } = useTranslation();
  const metrics = useKpiMetrics(kpi.noId ? '' : kpi.id);
  const rows = metrics.data ?? [];
  return (
    <QueryBoundary
      compact
      query={metrics}
      loadingLabel={t('sports.kpiSheet.loadingMetrics')}
      empty={rows.length === 0 && <Text color={colors.muted}>{t('sports.kpiSheet.noMetrics')}</Text>}
    >
      <View style={styles.box}>
        {rows.map(({ id, name }) => (
          <View key={id} style={styles.metric}>
            <View style={styles.dot} />
            <Text weight="semibold" style={styles.words}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    </QueryBoundary>
  );
}

const styles = themedStyleSheet((palette) => ({
  sheet: { maxHeight: '82%' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  close: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, marginEnd: -10 },
  pressed: { opacity: 0.6 },
  body: { flexGrow: 0, flexShrink: 1, marginTop: 16 },
  box: {
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  caption: { marginTop: 16, marginBottom: 8 },
  metric: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 40 },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: palette.gold },
}));
