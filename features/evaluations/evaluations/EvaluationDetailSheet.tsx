import { View } from 'react-native';

import { ScorePlate } from '@/features/evaluations/shared/ScorePlate';
import { formatScore } from '@/features/evaluations/shared/words';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { DetailGrid, DetailSheet, FieldLabel, OverlayNote, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { Breakdown } from './Breakdown';
import type { CoachEvaluation } from './records';
import type { useEvaluationActions } from './useEvaluationActions';
import { introduce } from './words';

interface Props {
  /** The sheet is open while there is one. */
  evaluation: CoachEvaluation | undefined;
  actionsFor: ReturnType<typeof useEvaluationActions>['actionsFor'];
  onClose: () => void;
}

/** One month of a coach, criterion by criterion. */
export function EvaluationDetailSheet({ evaluation, actionsFor, onClose }: Props) {
  const { t } = useTranslation();
  const { edit, publish, remove } = actionsFor(evaluation);
  const { title, subtitle, status } = evaluation ? introduce(evaluation, t) : { title: '' };
  return (
    <DetailSheet
      visible={evaluation !== undefined}
      onClose={onClose}
      eyebrow={t('coachEvaluations.evaluations.eyebrow')}
      icon="fact_check"
      title={title}
      subtitle={inOneLine([evaluation?.coachSport?.name, subtitle])}
      status={status}
      actions={[
        edit && { ...edit, label: t('common.edit'), tone: 'ghost' as const },
        publish && { ...publish, tone: 'gold' as const },
        remove && { ...remove, label: t('common.delete'), tone: 'danger' as const },
      ].filter((one) => !!one)}
    >
      {evaluation && <Content {...evaluation} />}
    </DetailSheet>
  );
}

function Content(evaluation: CoachEvaluation) {
  const { t } = useTranslation();
  const { id, overallScore, teams, createdAt } = evaluation;
  const { subtitle, status } = introduce(evaluation, t);
  return (
    <>
      <View style={styles.overall}>
        <View style={styles.words}>
          <FieldLabel flush required={false}>
            {t('coachEvaluations.evaluations.overall')}
          </FieldLabel>
          <Text size="small" color={colors.muted}>
            {t('coachEvaluations.evaluations.overallHint')}
          </Text>
        </View>
        <ScorePlate large score={overallScore} />
      </View>
      <DetailGrid
        items={[
          { icon: 'event_note', label: t('coachEvaluations.evaluations.period'), value: subtitle },
          {
            icon: 'groups',
            label: t('coachEvaluations.evaluations.teams'),
            value: inOneLine(teams.map(({ name }) => name)) || t('coachEvaluations.noTeams'),
          },
          {
            icon: 'flag',
            label: t('coachEvaluations.evaluations.status'),
            value: status.label,
            tone: status.tone,
          },
          {
            icon: 'schedule',
            label: t('coachEvaluations.evaluations.created'),
            value: longDate(createdAt) || '—',
          },
        ]}
      />
      <Breakdown id={id} />
      {evaluation.status === 'published' ? (
        <OverlayNote icon="lock">{t('coachEvaluations.evaluations.publishedLocked')}</OverlayNote>
      ) : (
        <OverlayNote icon="info">
          {t('coachEvaluations.evaluations.draftNote', {
            status: status.label,
            score: formatScore(overallScore),
          })}
        </OverlayNote>
      )}
    </>
  );
}

const styles = themedStyleSheet((palette) => ({
  overall: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: 8,
    padding: 12,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  words: { flex: 1, gap: 2 },
}));
