import { View } from 'react-native';

import { useCanAccessFeature } from '@/core/access/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, OverlayNote, Text } from '@/shell/uiKit';

import { Pills } from '../Pills';
import type { ExamDocument } from '../records';
import { useShowFile } from '../useShowFile';
import { flagText } from '../words';

/** What there is to judge. The file itself is at hand, since nobody can judge a paper without having seen it. */
export function DocumentInShort({ document }: { document: ExamDocument }) {
  const { t } = useTranslation();
  const mayOpen = useCanAccessFeature('medical.examReport.document');
  const showFile = useShowFile(document);
  const { documentationStatus, verificationStatus, reviewRequiredReason, aiSummary } = document;
  return (
    <View style={{ gap: 10, marginTop: 12 }}>
      <Pills status={documentationStatus} verification={verificationStatus} />
      {reviewRequiredReason !== undefined && (
        <OverlayNote icon="flag">{flagText(reviewRequiredReason, t)}</OverlayNote>
      )}
      {aiSummary ? <Text size="small">{aiSummary}</Text> : null}
      {mayOpen && <Button look="ghost" {...showFile} />}
    </View>
  );
}
