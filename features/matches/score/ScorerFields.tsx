import { useTranslation } from '@/i18n/useTranslation';
import { AddRowButton, FieldPair } from '@/shell/uiKit';

import type { LineupPlayer } from '../records/lineup';
import { onceEach } from '../records/score';
import type { ScorerRow } from '../records/score';
import { CountField } from './CountField';
import { newId, withoutRow, withRow } from './rows';
import { StatRow } from './StatRow';

interface Props {
  rows: readonly ScorerRow[];
  onChange: (rows: ScorerRow[]) => void;
  lineup: readonly LineupPlayer[];
}

const MOST_GOALS = 99;

export function ScorerFields({ rows, onChange, lineup }: Props) {
  const { t } = useTranslation();
  return (
    <>
      {onceEach(rows).map((row) => {
        const change = (changes: Partial<ScorerRow>) => onChange(withRow(rows, { ...row, ...changes }));
        return (
          <StatRow
            key={row.id}
            playerId={row.playerId}
            lineup={lineup}
            label={t('matches.player')}
            removeLabel={t('matches.a11yRemoveScorer')}
            onChange={(playerId) => change({ playerId })}
            onRemove={() => onChange(withoutRow(rows, row))}
          >
            <FieldPair>
              <CountField
                label={t('matches.goals')}
                value={row.goals}
                onChange={(goals) => change({ goals })}
                max={MOST_GOALS}
              />
              <CountField
                label={t('matches.assists')}
                value={row.assists}
                onChange={(assists) => change({ assists })}
                max={MOST_GOALS}
              />
            </FieldPair>
          </StatRow>
        );
      })}
      <AddRowButton
        style={{ marginTop: 10 }}
        label={t('matches.addScorer')}
        onPress={() => onChange([...rows, { id: newId(), playerId: '', goals: '1', assists: '0' }])}
      />
    </>
  );
}
