import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { askFirst, DetailSheet, OverlayNote, QueryBoundary } from '@/shell/uiKit';

import { useDeleteInjury, useReportInjuries } from './hooks';
import type { InjuryDetail, ReportInjuries } from './records/detail';
import type { MedicalReportRow } from './records/player';
import { StoredInjury } from './StoredInjury';
import { useOpenFile } from './useOpenFile';

interface Props {
  /** The sheet is open while there is one. */
  player: MedicalReportRow | undefined;
  onClose: () => void;
  onEdit: (injury: InjuryDetail) => void;
}

/** Every injury of one player. */
export function InjuriesSheet({ player, onClose, onEdit }: Props) {
  const { t } = useTranslation();
  const query = useReportInjuries(player?.id ?? '');
  const deletion = useDeleteInjury();
  const files = useOpenFile(player?.id);
  const askToDelete = ({ id, injuryType, injuryDate }: InjuryDetail) =>
    askFirst({
      title: t('medical.alert.deleteInjuryTitle'),
      message: t('medical.alert.deleteInjuryBody', {
        type: injuryType.name || t('medical.injuryFallbackLower'),
        date: longDate(injuryDate) || '—',
      }),
      act: () => deletion.mutateAsync(id),
      failTitle: t('medical.alert.deleteInjuryFailed'),
    });
  const { injuries = [] } = query.data ?? {};
  return (
    <DetailSheet
      visible={player !== undefined}
      onClose={onClose}
      eyebrow={t('medical.eyebrow')}
      icon="healing"
      title={query.data?.playerName || (player?.playerName ?? '')}
      subtitle={query.data && summaryOf(query.data, t)}
    >
      <QueryBoundary
        compact
        query={query}
        loadingLabel={t('common.loading')}
        errorTitle={t('medical.empty.loadInjuriesFailed')}
        empty={
          injuries.length === 0 && <OverlayNote icon="healing">{t('medical.empty.noRecordsYet')}</OverlayNote>
        }
      >
        {injuries.map((injury) => (
          <StoredInjury
            key={injury.id}
            injury={injury}
            files={files}
            isDeleting={deletion.isPending}
            onEdit={onEdit}
            onDelete={askToDelete}
          />
        ))}
      </QueryBoundary>
    </DetailSheet>
  );
}

function summaryOf({ playerAge, injuries }: ReportInjuries, t: Translate): string {
  const count = injuries.length;
  if (playerAge) return t('medical.detail.playerMeta', { age: playerAge, count });
  return count === 1 ? t('medical.injuryRecordOne') : t('medical.injuryRecordMany', { count });
}
