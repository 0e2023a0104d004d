import { Pressable, View } from 'react-native';

import { useCriteria } from '@/data/evaluations/criteria';
import type { CriterionScores, EvaluationCriterion } from '@/data/evaluations/criteria';
import type { PublishedCoachEvaluation } from '@/data/evaluations/published';
import { ScorePlate } from '@/features/evaluations/shared/ScorePlate';
import { periodLabel } from '@/features/evaluations/shared/words';
import { useTranslation } from '@/i18n/useTranslation';
import {
  Card,
  Eyebrow,
  FigureBar,
  hint,
  Icon,
  InSight,
  MetaLine,
  NoteLine,
  QueryBoundary,
  Text,
  TonePill,
} from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { NoteBlock } from './NoteBlock';

interface Props {
  evaluation: PublishedCoachEvaluation;
  open: boolean;
  onToggle: () => void;
}

export function EvaluationCard({ evaluation, open, onToggle }: Props) {
  const { t } = useTranslation();
  const criteria = useCriteria();
  const { year, month, period, teams, overallScore } = evaluation;
  const isDated = year !== 0 && month >= 1 && month <= 12;
  return (
    <InSight open={open}>
      <Card padding={0}>
        <Pressable
          onPress={onToggle}
          accessibilityRole="button"
          {...hint(t('members.evaluations.expandHint'))}
          aria-expanded={open}
          style={({ pressed }) => [styles.head, pressed && styles.pressed]}
        >
          <View style={styles.words}>
            <Text weight="extrabold">{isDated ? periodLabel(year, month, t) : period || '—'}</Text>
            <MetaLine icon="groups" text={teams.map(({ name }) => name).join(t('form.comma')) || '—'} />
            <TonePill icon="check" tone="positive" label={t('members.evaluations.published')} />
          </View>
          <ScorePlate bare={overallScore === null} score={overallScore} />
          <Icon name={open ? 'expand_less' : 'expand_more'} size={20} color={colors.mutedAlt} />
        </Pressable>
        {open && (
          <View style={styles.body}>
            <Eyebrow label={t('members.evaluations.criteria')} />
            <QueryBoundary
              compact
              query={criteria}
              loadingLabel={t('common.loading')}
              empty={
                criteria.data?.length === 0 && <NoteLine>{t('members.evaluations.noCriteria')}</NoteLine>
              }
            >
              {criteria.data?.map((criterion) => (
                <CriterionRow key={criterion.id} {...criterion} scores={evaluation.criterionScores} />
              ))}
            </QueryBoundary>
            <NoteBlock name="strengths" text={evaluation.strengths} />
            <NoteBlock name="areasForImprovement" text={evaluation.areasForImprovement} />
            <NoteBlock name="trainingComments" text={evaluation.trainingComments} />
          </View>
        )}
      </Card>
    </InSight>
  );
}

function CriterionRow({ id, label, max, scores }: EvaluationCriterion & { scores: CriterionScores }) {
  const score = scores[id] ?? 0;
  return <FigureBar label={label} value={(score / (max || 1)) * 100} text={`${score}/${max}`} />;
}

const styles = themedStyleSheet((palette) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14 },
  pressed: { opacity: 0.6 },
  words: { flex: 1, gap: 6 },
  body: { gap: 12, padding: 14, borderTopWidth: 1, borderTopColor: palette.borderSoft },
}));
