import { View } from 'react-native';

import { figure } from '@/core/words/numbers';
import type { SportAttendance } from '@/data/attendance/records/insights';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, SectionHeader, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

export function SportCards({ sports }: { sports: readonly SportAttendance[] }) {
  const { t } = useTranslation();
  if (sports.length === 0) return null;
  return (
    <>
      <SectionHeader title={t('attendanceTabs.bySport')} />
      {sports.map(({ sport, players, sessions, presentPct, absentPct }, index) => (
        <Card key={index} style={styles.card}>
          <View>
            <Text weight="extrabold">{sport}</Text>
            <Text size="small" color={colors.muted}>
              {inOneLine([
                t('attendanceTabs.players', { count: players }),
                t('attendanceTabs.sessions', { count: sessions }),
              ])}
            </Text>
          </View>
          <View style={styles.shares}>
            <Share
              pct={presentPct}
              label={t('attendanceTabs.present')}
              background={colors.tintGreen}
              color={colors.greenDeep}
            />
            <Share
              pct={absentPct}
              label={t('attendanceTabs.absent')}
              background={colors.tintRed}
              color={colors.red}
            />
          </View>
        </Card>
      ))}
    </>
  );
}

interface ShareProps {
  pct: number;
  label: string;
  background: string;
  color: string;
}

function Share({ pct, label, background, color }: ShareProps) {
  return (
    <View style={[styles.share, { backgroundColor: background }]}>
      <Text align="center" size="heading" weight="extrabold" color={color}>
        {`${figure(pct)}%`}
      </Text>
      <Text align="center" size="caption" weight="bold" color={color}>
        {label}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 12 },
  shares: { flexDirection: 'row', gap: 10 },
  share: { flex: 1, paddingVertical: 10, borderRadius: radius.lg },
}));
