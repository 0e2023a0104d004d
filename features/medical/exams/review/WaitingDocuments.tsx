import { Pressable, View } from 'react-native';

import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, IconChip, QueryBoundary, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { useExamQueueForPlayer } from '../hooks';
import type { ExamDocument } from '../records';
import { docStatusKey, verificationKey } from '../status';
import { pagesOf } from '../words';

interface Props {
  playerId: string;
  reason: string;
  onOpen: (document: ExamDocument) => void;
}

/** What waits of one player. */
export function WaitingDocuments({ playerId, reason, onOpen }: Props) {
  const { t } = useTranslation();
  const query = useExamQueueForPlayer(playerId, reason);
  const { data = [] } = query;
  return (
    <QueryBoundary
      compact
      query={query}
      loadingLabel={t('common.loading')}
      errorTitle={t('medical.examReport.review.loadError')}
      empty={
        data.length === 0 && (
          <Text size="small" color={colors.muted}>
            {t('medical.examReport.review.noReports')}
          </Text>
        )
      }
    >
      {data.map((document) => (
        <DocumentRow key={document.id} document={document} onOpen={onOpen} />
      ))}
    </QueryBoundary>
  );
}

function DocumentRow({ document, onOpen }: { document: ExamDocument; onOpen: Props['onOpen'] }) {
  const { t } = useTranslation();
  const { examinationName, originalFilename, verificationStatus, documentationStatus } = document;
  const facts = [
    originalFilename,
    pagesOf(document),
    t(verificationKey(verificationStatus)),
    documentationStatus && t(docStatusKey(documentationStatus)),
  ];
  return (
    <Pressable
      onPress={() => onOpen(document)}
      disabled={document.noId}
      accessibilityRole="button"
      accessibilityLabel={t('medical.examReport.review.a11y.openReport', {
        name: examinationName || originalFilename,
      })}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <IconChip name="description" size={34} color={colors.brandInk} background={colors.tintNavy} />
      <View style={styles.words}>
        <Text size="small" weight="bold" numberOfLines={2}>
          {examinationName || t('medical.examReport.review.unidentified')}
        </Text>
        <Text size="caption" color={colors.muted}>
          {inOneLine(facts)}
        </Text>
      </View>
      <Icon name="chevron_right" size={20} color={colors.mutedAlt} />
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderWidth: 1,
    borderColor: palette.borderSoft,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  words: { flex: 1, gap: 2 },
  pressed: { opacity: 0.72 },
}));
