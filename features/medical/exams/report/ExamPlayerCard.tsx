import { memo } from 'react';
import { View } from 'react-native';

import { figure } from '@/core/words/numbers';
import { inOneLine, listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { PersonIdentity, ProgressBar, Text, toneColors } from '@/shell/uiKit';
import { colors } from '@/theme';

import { FoldingCard } from '../FoldingCard';
import type { ExamPlayerRow } from '../records';
import { docStatusOf, docTone } from '../status';
import { ExamRow } from './ExamRow';

interface Props {
  row: ExamPlayerRow;
  criticalThreshold: number | null;
  expanded: boolean;
  onToggle: (playerId: string) => void;
  /** Absent for whoever may not see the documents. */
  onOpenReport?: (reportId: string) => void;
}

/** How complete a player's papers are, and on a tap each examination. */
export const ExamPlayerCard = memo(function ExamPlayerCard(props: Props) {
  const { t } = useTranslation();
  const { row, criticalThreshold, expanded, onToggle, onOpenReport } = props;
  const { id, imageUrl, sports, teams, completion, examinations } = row;
  const name = row.name || '—';
  const { color } = toneColors(docTone(docStatusOf(completion, criticalThreshold)));
  return (
    <FoldingCard
      label={t('medical.examReport.a11y.playerRow', { name, pct: completion })}
      expanded={expanded}
      onToggle={() => onToggle(id)}
      head={
        <>
          <PersonIdentity
            name={name}
            avatarUrl={imageUrl}
            meta={inOneLine([listed(sports), listed(teams)])}
          />
          <Text size="title" weight="extrabold" color={color}>
            {`${figure(completion)}%`}
          </Text>
        </>
      }
      under={
        <View style={{ gap: 6 }}>
          <Text size="micro" weight="bold" tracking={0.8} color={colors.muted}>
            {t('medical.examReport.documentationUploaded').toUpperCase()}
          </Text>
          <ProgressBar pct={completion} color={color} />
        </View>
      }
    >
      {examinations.length === 0 && (
        <Text size="small" color={colors.muted}>
          {t('medical.examReport.noExaminations')}
        </Text>
      )}
      {examinations.map((cell, place) => (
        <ExamRow key={place} cell={cell} onOpen={onOpenReport} />
      ))}
    </FoldingCard>
  );
});
