import type { Dispatch, SetStateAction } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import {
  askFirst,
  CountTile,
  CountTiles,
  DetailSheet,
  failureMessage,
  OverlayNote,
  QueryBoundary,
  tellFailure,
} from '@/shell/uiKit';

import type { ClubMember } from '../club/records';
import { useSettleComplaint, useComplaints } from './hooks';
import type { Settlement } from './hooks';
import type { Complaint, ComplaintList } from './records';
import type { Draft } from './SettlementForm';
import { ComplaintCard } from './ComplaintCard';

/** What is being written, by the violation that it is about. */
export type Drafts = Readonly<Record<string, Draft | null>>;

interface Props {
  /** Null while the sheet is closed. */
  member: ClubMember | null;
  /** They stay when the sheet is closed or another violation comes first: what has been written isn't lost. */
  drafts: Drafts;
  setDrafts: Dispatch<SetStateAction<Drafts>>;
  onClose: () => void;
}

/** What a member has been reproached with, to settle it. */
export function ComplaintsListModal({ member, drafts, setDrafts, onClose }: Props) {
  const { t } = useTranslation();
  const memberId = member?.id ?? '';
  const complaints = useComplaints(memberId);
  const settle = useSettleComplaint();
  const keep = (id: string, draft: Draft | null) => setDrafts((now) => ({ ...now, [id]: draft }));
  const run = (complaint: Complaint, how: Settlement['how'], notes = '') =>
    settle.mutateAsync({ memberId, complaint, how, notes });
  const submit = (complaint: Complaint, { how, notes }: Draft) =>
    run(complaint, how, notes.trim()).then(
      () => keep(complaint.id, null),
      (failure: Error) =>
        tellFailure(t(how === 'resolve' ? 'members.couldNotResolve' : 'members.couldNotDismiss'), failure),
    );
  const askToDelete = (complaint: Complaint) =>
    askFirst({
      title: t('members.deleteViolation'),
      message: t('members.removeViolationConfirm'),
      act: () => run(complaint, 'delete'),
      failTitle: t('members.couldNotDelete'),
      failText: failureMessage,
    });
  const { items = [], stats } = complaints.data ?? {};
  return (
    <DetailSheet
      visible={member !== null}
      onClose={onClose}
      icon="gavel"
      eyebrow={t('members.membershipEyebrow')}
      title={t('members.violations')}
      subtitle={member?.name}
      bodyStyle={{ gap: 12 }}
    >
      <QueryBoundary
        compact
        query={complaints}
        loadingLabel={t('common.loading')}
        errorTitle={t('members.couldNotLoadViolations')}
        empty={
          items.length === 0 && <OverlayNote icon="gavel">{t('members.noViolationsOnRecord')}</OverlayNote>
        }
      >
        {stats && <Totals {...stats} />}
        {items.map((complaint) => (
          <ComplaintCard
            key={complaint.id}
            complaint={complaint}
            busy={settle.isPending}
            draft={drafts[complaint.id] ?? null}
            onDraft={(draft) => keep(complaint.id, draft)}
            onSubmit={submit}
            onDelete={askToDelete}
          />
        ))}
      </QueryBoundary>
    </DetailSheet>
  );
}

function Totals({ total, open, totalExtraFees }: ComplaintList['stats']) {
  const { t } = useTranslation();
  return (
    <CountTiles>
      <CountTile icon="list_alt" label={t('members.totalUpper')} value={total} />
      <CountTile
        icon="gavel"
        label={t('members.openUpper')}
        value={open}
        tone={open > 0 ? 'negative' : 'positive'}
      />
      {totalExtraFees > 0 && (
        <CountTile icon="payments" label={t('members.feesUpper')} value={totalExtraFees} tone="warning" />
      )}
    </CountTiles>
  );
}
