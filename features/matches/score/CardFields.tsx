import { useTranslation } from '@/i18n/useTranslation';
import { AddRowButton } from '@/shell/uiKit';

import type { LineupPlayer } from '../records/lineup';
import { onceEach } from '../records/score';
import type { CardRow } from '../records/score';
import { CountField } from './CountField';
import { newId, withoutRow, withRow } from './rows';
import { StatRow } from './StatRow';

interface Props {
  rows: readonly CardRow[];
  onChange: (rows: CardRow[]) => void;
  lineup: readonly LineupPlayer[];
  label: string;
  addLabel: string;
  removeLabel: string;
  tone: string;
}

/** With extra time. */
const LAST_MINUTE = 120;

/** The cards of one colour. */
export function CardFields({ rows, onChange, lineup, label, addLabel, removeLabel, tone }: Props) {
  const { t } = useTranslation();
  return (
    <>
      {onceEach(rows).map((row) => (
        <StatRow
          key={row.id}
          playerId={row.playerId}
          lineup={lineup}
          label={label}
          removeLabel={removeLabel}
          tone={tone}
          onChange={(playerId) => onChange(withRow(rows, { ...row, playerId }))}
          onRemove={() => onChange(withoutRow(rows, row))}
        >
          <CountField
            label={t('matches.minute')}
            placeholder={row.written}
            value={row.minute}
            onChange={(minute) => onChange(withRow(rows, { ...row, minute }))}
            max={LAST_MINUTE}
          />
        </StatRow>
      ))}
      <AddRowButton
        style={{ marginTop: 10 }}
        label={addLabel}
        onPress={() => onChange([...rows, { id: newId(), playerId: '', minute: '' }])}
      />
    </>
  );
}
