import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { IconButton, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { Pills } from '../Pills';
import type { ExamCell } from '../records';

interface Props {
  cell: ExamCell;
  onOpen?: (reportId: string) => void;
}

/** One examination that a player owes, and what has been filed for it. */
export function ExamRow({ cell, onOpen }: Props) {
  const { t } = useTranslation();
  const { examinationName, latestReportId, status, verificationStatus, severity } = cell;
  const exam = examinationName || '—';
  return (
    <View style={styles.row}>
      <View style={styles.head}>
        <Text size="small" weight="bold" numberOfLines={2} style={styles.name}>
          {exam}
        </Text>
        {latestReportId && onOpen && (
          <IconButton
            icon="description"
            label={t('medical.examReport.a11y.openDocument', { exam })}
            onPress={() => onOpen(latestReportId)}
            size={32}
            iconSize={18}
            rounded={radius.md}
            background={colors.tintNavy}
          />
        )}
      </View>
      <Pills status={status} verification={verificationStatus} severity={severity} />
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: {
    gap: 8,
    padding: 11,
    borderWidth: 1,
    borderColor: palette.borderSoft,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 32 },
  name: { flex: 1 },
}));
