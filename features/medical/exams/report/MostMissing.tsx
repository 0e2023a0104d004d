import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, Pager, ProgressBar, SectionHead, Text, useLocalPages, useListView } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { Note } from '../Note';
import type { MissingExam } from '../records';

const SIZE = 5;
const THERE = { isLoading: false, isError: false };

/** The examinations that most players lack, a few at a time. */
export function MostMissing({ exams }: { exams: readonly MissingExam[] }) {
  const { t } = useTranslation();
  const { rows, pager } = useLocalPages(exams, THERE, useListView({}), SIZE);
  if (exams.length === 0) return null;
  return (
    <>
      <SectionHead icon="rule" title={t('medical.examReport.mostMissing')} />
      <Note>{t('medical.examReport.mostMissingNote')}</Note>
      <Card style={styles.card}>
        {rows.map((exam, place) => (
          <View key={place} style={styles.exam}>
            <View style={styles.rank}>
              <Text size="caption" weight="extrabold" color={colors.accentInk}>
                {(pager?.page ?? 0) * SIZE + place + 1}
              </Text>
            </View>
            <View style={styles.facts}>
              <View style={styles.line}>
                <Text size="small" weight="bold" numberOfLines={1} style={styles.name}>
                  {exam.name || '—'}
                </Text>
                <Text size="caption" weight="bold" color={colors.muted}>
                  {t('medical.examReport.missingCount', { count: exam.missingCount })}
                </Text>
              </View>
              <ProgressBar pct={exam.missingPercentage} color={colors.red} />
            </View>
          </View>
        ))}
        {pager && pager.pageCount > 1 && <Pager {...pager} />}
      </Card>
    </>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: { gap: 14 },
  exam: { flexDirection: 'row', alignItems: 'center', gap: 11 },
  rank: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: radius.md,
    backgroundColor: palette.tintGold,
  },
  facts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
}));
