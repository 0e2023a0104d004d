import { View } from 'react-native';

import { useCriteria } from '@/data/evaluations/criteria';
import type { CriterionScores } from '@/data/evaluations/criteria';
import { ScorePlate } from '@/features/evaluations/shared/ScorePlate';
import { useTranslation } from '@/i18n/useTranslation';
import { BrandLoader, FieldLabel, FormHint, QueryBoundary, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { weightedScore } from '../records';
import { ScoreField } from './ScoreField';

interface Props {
  scores: CriterionScores;
  onChange: (scores: CriterionScores) => void;
}

/** A score for each of the club's criteria, and what they come to. */
export function ScoreFields({ scores, onChange }: Props) {
  const { t } = useTranslation();
  const query = useCriteria();
  const criteria = query.data ?? [];
  const loadingLabel = t('coachEvaluations.form.loadingCriteria');
  const scored = criteria.filter(({ id }) => scores[id] !== undefined).length;
  const without = (id: string) => Object.fromEntries(Object.entries(scores).filter(([key]) => key !== id));
  return (
    <>
      <View style={styles.preview}>
        <View style={styles.words}>
          <FieldLabel flush required={false}>
            {t('coachEvaluations.form.overallPreview')}
          </FieldLabel>
          <Text size="small" color={colors.muted}>
            {query.data ? t('coachEvaluations.form.scoredCount', { scored, total: criteria.length }) : '—'}
          </Text>
        </View>
        <ScorePlate large score={weightedScore(criteria, scores)} />
      </View>
      <QueryBoundary
        compact
        query={query}
        loadingLabel={loadingLabel}
        skeleton={<BrandLoader size={44} label={loadingLabel} style={{ marginTop: 16 }} />}
        empty={
          criteria.length === 0 && <FormHint tone="error">{t('coachEvaluations.form.noCriteria')}</FormHint>
        }
      >
        {criteria.map((criterion) => (
          <ScoreField
            key={criterion.id}
            criterion={criterion}
            value={scores[criterion.id] ?? null}
            onChange={(score) =>
              onChange(score === null ? without(criterion.id) : { ...scores, [criterion.id]: score })
            }
          />
        ))}
      </QueryBoundary>
    </>
  );
}

const styles = themedStyleSheet((palette) => ({
  preview: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 14,
    padding: 12,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  words: { flex: 1, gap: 2 },
}));
