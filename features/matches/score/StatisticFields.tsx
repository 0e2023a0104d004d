import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '@/shell/uiKit';
import { colors } from '@/theme';

import type { LineupPlayer } from '../records/lineup';
import type { MatchScore } from '../records/score';
import { BenchFields } from './BenchFields';
import { CardFields } from './CardFields';
import { ScorerFields } from './ScorerFields';

interface Props {
  score: MatchScore;
  change: (changes: Partial<MatchScore>) => void;
  lineup: readonly LineupPlayer[];
}

/** Who scored, who was booked, and who came on. */
export function StatisticFields({ score, change, lineup }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <FormSection
        icon="sports_soccer"
        title={t('matches.scorersSection')}
        subtitle={t('matches.scorersSectionHint')}
      />
      <ScorerFields rows={score.scorers} onChange={(scorers) => change({ scorers })} lineup={lineup} />
      <FormSection icon="style" title={t('matches.cardsSection')} subtitle={t('matches.cardsSectionHint')} />
      <CardFields
        rows={score.yellowCards}
        onChange={(yellowCards) => change({ yellowCards })}
        lineup={lineup}
        label={t('matches.yellowCard')}
        addLabel={t('matches.addYellowCard')}
        removeLabel={t('matches.a11yRemoveYellowCard')}
        tone={colors.gold}
      />
      <CardFields
        rows={score.redCards}
        onChange={(redCards) => change({ redCards })}
        lineup={lineup}
        label={t('matches.redCard')}
        addLabel={t('matches.addRedCard')}
        removeLabel={t('matches.a11yRemoveRedCard')}
        tone={colors.red}
      />
      <BenchFields
        played={score.participatedIds}
        onChange={(participatedIds) => change({ participatedIds })}
        lineup={lineup}
      />
    </>
  );
}
