import { memo } from 'react';
import { View } from 'react-native';

import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { PersonIdentity, TonePill } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { FoldingCard } from '../FoldingCard';
import type { ExamQueuePlayer } from '../queue';
import type { ExamDocument } from '../records';
import { reasonName } from '../words';
import { WaitingDocuments } from './WaitingDocuments';

interface Props {
  player: ExamQueuePlayer;
  /** Only documents that wait for this reason; empty for all. */
  reason: string;
  expanded: boolean;
  onToggle: (playerId: string) => void;
  onOpenReport: (document: ExamDocument) => void;
}

/** A player with what waits for a person, and on a tap each document. */
export const QueuePlayerRow = memo(function QueuePlayerRow(props: Props) {
  const { t } = useTranslation();
  const { player, reason, expanded, onToggle, onOpenReport } = props;
  const { id, pendingCount, oldestCreatedAt, reasons } = player;
  const name = player.name || '—';
  return (
    <FoldingCard
      label={t('medical.examReport.review.a11y.playerRow', { name, count: pendingCount })}
      expanded={expanded}
      onToggle={() => onToggle(id)}
      head={
        <>
          <PersonIdentity
            name={name}
            meta={t('medical.examReport.review.waitingSince', { date: longDate(oldestCreatedAt) || '—' })}
          />
          <View>
            <TonePill tone="warning" label={pendingCount} />
          </View>
        </>
      }
      under={
        reasons.length > 0 && (
          <View style={styles.reasons}>
            {reasons.map((one, place) => (
              <TonePill
                key={place}
                tone="neutral"
                label={inOneLine([reasonName(one.reason, t), String(one.count)])}
              />
            ))}
          </View>
        )
      }
    >
      <WaitingDocuments playerId={id} reason={reason} onOpen={onOpenReport} />
    </FoldingCard>
  );
});

const styles = themedStyleSheet(() => ({ reasons: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 } }));
