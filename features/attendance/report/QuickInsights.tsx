import type { ReactNode } from 'react';
import { View } from 'react-native';

import { figure } from '@/core/words/numbers';
import type { AttendanceHighlight, AttendanceQuickInsights } from '@/data/attendance/records/insights';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, IconChip, Pill, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

export function QuickInsights({ insights }: { insights: AttendanceQuickInsights | undefined }) {
  const { t } = useTranslation();
  const { overallRate, overallLabel = '', bestSport, bestTeam } = insights ?? {};
  const poor = /poor|low/i.test(overallLabel);
  return (
    <Card lifted style={styles.card}>
      <View style={styles.head}>
        <IconChip name="trending_up" background={colors.tintGold} color={colors.accentInk} />
        <Text size="title" weight="extrabold" accessibilityRole="header">
          {t('attendanceTabs.quickInsights')}
        </Text>
      </View>
      <View style={styles.blocks}>
        <Block
          label={t('attendanceTabs.overallRate')}
          value={overallRate === undefined ? '—' : `${figure(overallRate)}%`}
        >
          {overallLabel !== '' && (
            <Pill
              label={overallLabel}
              background={poor ? colors.tintRed : colors.tintGreen}
              color={poor ? colors.red : colors.greenDeep}
            />
          )}
        </Block>
        <Block label={t('attendanceTabs.bestSport')} value={highlight(bestSport)} />
        <Block label={t('attendanceTabs.bestTeam')} value={highlight(bestTeam)} />
      </View>
    </Card>
  );
}

const highlight = (best?: AttendanceHighlight | null) =>
  best ? `${best.name} (${figure(best.rate)}%)` : '—';

function Block({ label, value, children }: { label: string; value: string; children?: ReactNode }) {
  return (
    <View style={styles.block}>
      <Text size="micro" weight="extrabold" tracking={0.6} color={colors.muted}>
        {label}
      </Text>
      <Text size="title" weight="extrabold">
        {value}
      </Text>
      {children}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  blocks: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  block: {
    flexGrow: 1,
    flexBasis: 96,
    gap: 5,
    padding: 12,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
}));
