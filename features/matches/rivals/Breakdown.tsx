/*
 * Loads one rival's detail by id and lists its notes, then its record by team and by athlete, each
 * under a heading that appears just when there is something below it. QueryBoundary is given the
 * query and decides between the loader, the error and these sections.
 */
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { BrandLoader, OverlaySection, OverlayLine, OverlayNote, QueryBoundary } from '@/shell/uiKit';

import { useRivalDetail } from './hooks';
import type { RivalRecordLine } from './records';
import { RatePill } from './Tallies';

/** The notes on a rival, and how each team and athlete has done against it. */
export function Breakdown({ id }: { id: string }) {
  const { t } = useTranslation();
  const detail = useRivalDetail(id);
  // The sections below are evaluated before QueryBoundary chooses what to show, so without these
  // defaults byTeam.length would throw while data is still undefined.
  const { notes = '', byTeam = [], byPlayer = [] } = detail.data ?? {};
  return (
    <QueryBoundary
      compact
      query={detail}
      loadingLabel={t('common.loading')}
      errorTitle={t('rivals.loadDetailError')}
      skeleton={<BrandLoader size={48} style={{ marginVertical: 24 }} />}
    >
      {notes !== '' && (
        <>
          <OverlaySection icon="sticky_note_2" title={t('rivals.notes')} />
          <OverlayNote icon="info">{notes}</OverlayNote>
        </>
      )}
      {byTeam.length > 0 && (
        <>
          <OverlaySection icon="groups" title={t('rivals.byTeam')} count={byTeam.length} />
          {byTeam.map((line) => (
            <Line key={line.id} {...line} />
          ))}
        </>
      )}
      {byPlayer.length > 0 && (
        <>
          <OverlaySection icon="person" title={t('rivals.byPlayer')} count={byPlayer.length} />
          {byPlayer.map((line) => (
            <Line key={line.id} {...line} />
          ))}
        </>
      )}
      {byTeam.length + byPlayer.length === 0 && (
        <>
          <OverlaySection icon="query_stats" title={t('rivals.record')} />
          <OverlayNote icon="event_busy">{t('rivals.noRecordYet')}</OverlayNote>
        </>
      )}
    </QueryBoundary>
  );
}

/**
 * With nothing scheduled, false takes the place of the second text, so no count of 0 is worded; 2
 * scheduled matches add that count after the wins, draws and losses.
 */
function Line({ name, wins, draws, losses, scheduled, winRate }: RivalRecordLine) {
  const { t } = useTranslation();
  const record = t('rivals.recordLine', { wins, draws, losses });
  return (
    <OverlayLine
      title={name}
      detail={inOneLine([record, scheduled > 0 && t('rivals.scheduledCount', { count: scheduled })])}
    >
      <RatePill rate={winRate} />
    </OverlayLine>
  );
}
