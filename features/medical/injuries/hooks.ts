import { useQueryClient } from '@tanstack/react-query';
import type { MutationMeta } from '@tanstack/react-query';

import { useMutationOnce } from '@/core/server/once';
import { MEDICAL_KEY } from '@/data/medical/statistics';
import { usePagedQuery, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { withRow } from '@/data/shared/lists';
import type { HeldList } from '@/data/shared/lists';

import {
  addInjury,
  deleteInjury,
  exportInjuries,
  getActiveInjuries,
  getInjuryLookup,
  getMedicalAnalytics,
  getMedicalReports,
  getMedicalTrends,
  getReportInjuries,
  updateInjury,
  updateInjuryRecovery,
} from './calls';
import type { ActiveFilter, InjuryLookup, ReportFilter } from './calls';
import type { ReportInjuries } from './records/detail';
import type { Injury } from './records/injury';
import type { InjuryInput, RecoveryUpdate } from './records/writes';

const ACTIVE_KEY = [...MEDICAL_KEY, 'injuries', 'active'];
const REPORT_KEY = [...MEDICAL_KEY, 'injuries', 'report'];

export function useActiveInjuries(filter: ActiveFilter) {
  return usePagedQuery({
    queryKey: [...ACTIVE_KEY, filter],
    search: filter.search,
    read: (page, signal) => getActiveInjuries(page, filter, signal),
  });
}

export function useMedicalReports(filter: ReportFilter) {
  return usePagedQuery({
    queryKey: [...MEDICAL_KEY, 'injuries', 'reports', filter],
    search: filter.search,
    read: (page, signal) => getMedicalReports(page, filter, signal),
  });
}

/** Empty text while no player is chosen. */
export function useReportInjuries(playerId: string) {
  return useSessionQuery({
    queryKey: [...REPORT_KEY, playerId],
    queryFn: () => getReportInjuries(playerId),
    enabled: playerId !== '',
  });
}

export function useMedicalTrends(year: string) {
  return useSessionQuery({
    queryKey: [...MEDICAL_KEY, 'trends', year],
    queryFn: () => getMedicalTrends(year),
  });
}

export function useMedicalAnalytics(year: string, enabled: boolean) {
  return useSessionQuery({
    queryKey: [...MEDICAL_KEY, 'analytics', year],
    queryFn: () => getMedicalAnalytics(year),
    enabled,
  });
}

/** Hardly ever changes, and with no injury. */
const HALF_AN_HOUR = 30 * 60_000;

export function useInjuryLookup(lookup: InjuryLookup) {
  return useSessionQuery({
    queryKey: ['medical-lookups', lookup],
    queryFn: () => getInjuryLookup(lookup),
    staleTime: HALF_AN_HOUR,
  });
}

/** All lists and figures count an injury. */
export const useAddInjury = () => useWrite(addInjury);
export const useUpdateInjury = () =>
  useWrite(({ id, input }: { id: string; input: InjuryInput }) => updateInjury(id, input));
export const useExportInjuries = () =>
  useMutationOnce({ mutationFn: exportInjuries, meta: { isEntry: false } });

/** The list of active injuries shows the step at once: it is long, and takes its time to be read again. */
export function useUpdateInjuryRecovery() {
  const changeActive = useChangeActive();
  const statuses = useInjuryLookup('injury_status');
  return useInjuryWrite(
    ({ id, update }: { id: string; update: RecoveryUpdate }) => updateInjuryRecovery(id, update),
    ({ id, update }) => {
      const chosen = statuses.data?.find((status) => status.id === update.injuryStatusId);
      changeActive(id, (injury) =>
        update.isRecovered ? null : { ...injury, status: chosen?.name ?? injury.status },
      );
    },
  );
}

export function useDeleteInjury() {
  const queries = useQueryClient();
  const changeActive = useChangeActive();
  return useInjuryWrite(
    deleteInjury,
    (id) => {
      changeActive(id, () => null);
      queries.setQueriesData<ReportInjuries>(
        { queryKey: REPORT_KEY },
        (held) => held && { ...held, injuries: held.injuries.filter((one) => one.noId || one.id !== id) },
      );
    },
    'form.deleted',
  );
}

function useChangeActive() {
  const queries = useQueryClient();
  return (id: string, change: (injury: Injury) => Injury | null) =>
    queries.setQueriesData<HeldList<Injury>>(
      { queryKey: ACTIVE_KEY },
      (held) => held && withRow(held, id, change),
    );
}

/** A `useWrite` with something that must be done first. */
function useInjuryWrite<Input>(
  write: (input: Input) => Promise<void>,
  onDone: (input: Input) => unknown,
  heard: MutationMeta['heard'] = 'form.saved',
) {
  return useMutationOnce({
    mutationFn: write,
    meta: { heard },
    onSuccess: (_done, input) => onDone(input),
  });
}
