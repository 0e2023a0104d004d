import { View } from 'react-native';

import { figure } from '@/core/words/numbers';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, ProgressBar, SectionHead, Text, toneColors } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { Note } from '../Note';
import type { SportExamStatus } from '../records';
import { docStatusOf, docTone } from '../status';

interface Props {
  sports: readonly SportExamStatus[];
  criticalThreshold: number | null;
}

/** Where papers are lacking. */
export function BySport({ sports, criticalThreshold }: Props) {
  const { t } = useTranslation();
  if (sports.length === 0) return null;
  return (
    <>
      <SectionHead icon="sports" title={t('medical.examReport.bySport')} />
      <Note>{t('medical.examReport.bySportNote')}</Note>
      <Card style={styles.card}>
        {sports.map(({ id, name, totalPlayers, completionPercentage }) => {
          const { color } = toneColors(docTone(docStatusOf(completionPercentage, criticalThreshold)));
          return (
            <View key={id} style={styles.sport}>
              <View style={styles.line}>
                <Text size="small" weight="bold" numberOfLines={1} style={styles.name}>
                  {name || '—'}
                </Text>
                <Text size="caption" color={colors.muted}>
                  {t('medical.examReport.playersCount', { count: totalPlayers })}
                </Text>
                <Text size="small" weight="extrabold" color={color} align="end" style={styles.percentage}>
                  {`${figure(completionPercentage)}%`}
                </Text>
              </View>
              <ProgressBar pct={completionPercentage} color={color} />
            </View>
          );
        })}
      </Card>
    </>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 14 },
  sport: { gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
  percentage: { minWidth: 46 },
}));
