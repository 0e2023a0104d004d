import { memo } from 'react';
import { View } from 'react-native';

import { CoachIdentity } from '@/features/evaluations/shared/CoachIdentity';
import { ScorePlate } from '@/features/evaluations/shared/ScorePlate';
import { listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { MetaLine, RowCard, TonePill } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import type { CoachEvaluation } from './records';
import { introduce } from './words';

interface Props {
  evaluation: CoachEvaluation;
  onOpen?: (evaluation: CoachEvaluation) => void;
  onMenu?: (evaluation: CoachEvaluation) => void;
}

export const EvaluationListRow = memo(function EvaluationListRow({ evaluation, onOpen, onMenu }: Props) {
  const { t } = useTranslation();
  const { noId, coachAvatarUrl, coachSport, teams, overallScore, createdAt } = evaluation;
  const { title, subtitle, status } = introduce(evaluation, t);
  return (
    <RowCard
      onPress={onOpen && !noId ? () => onOpen(evaluation) : undefined}
      onLongPress={onMenu && !noId ? () => onMenu(evaluation) : undefined}
      accessibilityHint={onOpen && t('coachEvaluations.evaluations.a11yOpenHint')}
      actionsLabel={t('kit.actionsFor', { name: `${title} — ${subtitle}` })}
      head={
        <View style={styles.line}>
          <CoachIdentity name={evaluation.coachName} avatarUrl={coachAvatarUrl} meta={coachSport?.name} />
          <ScorePlate score={overallScore} />
        </View>
      }
    >
      <View style={styles.facts}>
        <TonePill {...status} icon={evaluation.status === 'published' ? 'check_circle' : 'edit_note'} />
        <MetaLine icon="event_note" text={subtitle} />
        <MetaLine
          icon="groups"
          text={listed(teams.map(({ name }) => name)) || t('coachEvaluations.noTeams')}
        />
        {createdAt !== '' && <MetaLine icon="schedule" text={longDate(createdAt)} />}
      </View>
    </RowCard>
  );
});

const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 14, rowGap: 5 },
}));
