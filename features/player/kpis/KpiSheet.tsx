import { usePlayerProfile } from '@/data/player-profile/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { DetailSheet, OverlaySection, OverlayNote, QueryBoundary, Text } from '@/shell/uiKit';

import { FactRows } from '../parts/FactRows';
import { MetricRow } from './MetricRow';
import { NoteCard } from './NoteCard';
import { Rating, ratingLook } from './Rating';
import type { PlayerKpi } from './records';
import { usePlayerKpiNotes } from './usePlayerKpiNotes';

interface Props {
  /** Absent while none is open. */
  kpi: PlayerKpi | undefined;
  playerId: string;
  onClose: () => void;
}

/** Why a player is rated so: the notes and the metrics behind one KPI. */
export function KpiSheet({ kpi, playerId, onClose }: Props) {
  const { t } = useTranslation();
  const profile = usePlayerProfile(playerId);
  const ownTeams = (profile.data?.teams ?? []).filter(({ noId }) => !noId).map(({ id }) => id);
  const namesTeams = !!kpi?.teamIds.length;
  const { notes, ...reading } = usePlayerKpiNotes(playerId, kpi, namesTeams ? kpi.teamIds : ownTeams);
  const isWhole = !reading.isLoading && !reading.isError && (namesTeams || profile.data !== undefined);
  const name = kpi?.name || t('player.kpis.kpi');
  return (
    <DetailSheet
      visible={kpi !== undefined}
      onClose={onClose}
      icon="speed"
      eyebrow={t('athletes.kpi.eyebrow')}
      title={name}
      closeLabel={t('athletes.kpi.closeA11y')}
    >
      {kpi && (
        <>
          <OverlaySection icon="star" title={t('athletes.kpi.rating')} />
          <Rating kpi={kpi} />
          <FactRows
            rows={[
              { label: t('athletes.kpi.category'), value: kpi.category },
              { label: t('athletes.kpi.lastEvaluated'), value: longDate(kpi.lastEvaluated) },
              { label: t('athletes.kpi.metricsRated'), value: kpi.ratedMetrics || '' },
            ]}
          />
          {kpi.description !== '' && kpi.description !== kpi.name && (
            <>
              <OverlaySection icon="info" title={t('athletes.kpi.aboutTitle')} />
              <Text>{kpi.description}</Text>
            </>
          )}
          <OverlaySection
            icon="sticky_note_2"
            title={t('athletes.kpi.notes')}
            count={isWhole ? notes.length : undefined}
          />
          {notes.map((note, index) => (
            <NoteCard key={index} note={note} look={ratingLook(kpi.percent)} />
          ))}
          <QueryBoundary
            compact
            query={namesTeams ? reading : [profile, reading]}
            loadingLabel={t('common.loading')}
            errorTitle={t('player.kpis.notesError')}
          >
            {notes.length === 0 && (
              <OverlayNote icon="info">
                {t(kpi.rated ? 'athletes.kpi.noNotesRated' : 'athletes.kpi.noNotes')}
              </OverlayNote>
            )}
          </QueryBoundary>
          {kpi.metrics.length > 0 && (
            <OverlaySection icon="list_alt" title={t('athletes.kpi.metrics')} count={kpi.metrics.length} />
          )}
          {kpi.metrics.map((metric, index) => (
            <MetricRow key={index} metric={metric} />
          ))}
        </>
      )}
    </DetailSheet>
  );
}
