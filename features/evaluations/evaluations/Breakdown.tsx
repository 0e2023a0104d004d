import { View } from 'react-native';

import { useCriteria } from '@/data/evaluations/criteria';
import { useTranslation } from '@/i18n/useTranslation';
import { DetailRow, OverlayNote, OverlaySection, QueryBoundary } from '@/shell/uiKit';
import { radius, themedStyleSheet } from '@/theme';

import { CriterionBar } from './CriterionBar';
import { useEvaluation } from './hooks';

/** What the score is made of, and what was written beside it. */
export function Breakdown({ id }: { id: string }) {
  const { t } = useTranslation();
  const detail = useEvaluation(id);
  const criteria = useCriteria();
  const {
    criterionScores = {},
    strengths = '',
    areasForImprovement = '',
    trainingComments = '',
  } = detail.data ?? {};
  const notes = [
    ['strengths', strengths],
    ['improvements', areasForImprovement],
    ['comments', trainingComments],
  ] as const;
  const written = notes.filter(([, text]) => text.trim());
  return (
    <>
      <OverlaySection
        icon="grade"
        title={t('coachEvaluations.evaluations.breakdown')}
        count={criteria.data?.length}
      />
      <QueryBoundary
        compact
        query={[detail, criteria]}
        loadingLabel={t('coachEvaluations.evaluations.loadingDetail')}
        errorTitle={t('coachEvaluations.evaluations.loadDetailError')}
      >
        {criteria.data?.length === 0 && <OverlayNote>{t('coachEvaluations.form.noCriteria')}</OverlayNote>}
        {criteria.data?.map((criterion) => (
          <CriterionBar
            key={criterion.id}
            criterion={criterion}
            score={criterionScores[criterion.id] ?? null}
          />
        ))}
        {written.length > 0 && (
          <OverlaySection icon="notes" title={t('coachEvaluations.form.notesSection')} />
        )}
        {written.map(([name, text]) => (
          <View key={name} style={styles.note}>
            <DetailRow label={t(`coachEvaluations.form.${name}`)} value={text} />
          </View>
        ))}
      </QueryBoundary>
    </>
  );
}

const styles = themedStyleSheet((palette) => ({
  note: {
    marginTop: 12,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: radius.md,
    backgroundColor: palette.canvasAlt,
  },
}));
