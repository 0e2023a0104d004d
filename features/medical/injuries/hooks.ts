/*
 * Ties the calls to the query cache. Lists, reports and yearly figures lie under MEDICAL_KEY,
 * followed by a name and their filter, player or year, while the lookups have a key of their own.
 * Writes reach the cached data through the same keys: a changed recovery or a deletion is worked
 * into the held rows by id. A new key must keep this order of parts, or the writes won't find it.
 */
import { MEDICAL_KEY } from '@/data/medical/statistics';
import { usePagedQuery, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { withRow } from '@/data/shared/lists';
import type { HeldList } from '@/data/shared/lists';
import { useRecordWrite } from '@/data/shared/recordWrites';

import {
  addInjury,
  deleteInjury,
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

/**
 * The start of a key: each filter adds itself behind it, so a write can name the lists of all
 * filters at once.
 */
const ACTIVE_KEY = [...MEDICAL_KEY, 'injuries', 'active'];
/**
 * One player's injuries. The paged list of players lies under "reports", a different key despite
 * the likeness.
 */
const REPORT_KEY = [...MEDICAL_KEY, 'injuries', 'report'];

export function useActiveInjuries(filter: ActiveFilter) {
  return usePagedQuery({
    queryKey: [...ACTIVE_KEY, filter],
    search: filter.search,
    // The signal goes down to the request, so a read that is no longer wanted can be given up.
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
  // The empty id has to be held back by enabled, as it would otherwise go into the address.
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

export function useMedicalAnalytics(year: string) {
  return useSessionQuery({
    queryKey: [...MEDICAL_KEY, 'analytics', year],
    queryFn: () => getMedicalAnalytics(year),
  });
}

/** Hardly ever changes, and with no injury. */
const HALF_AN_HOUR = 30 * 60_000;

export function useInjuryLookup(lookup: InjuryLookup) {
  // The key stands outside MEDICAL_KEY, so what is done to the injuries' data by that key doesn't
  // touch the lookups.
  return useSessionQuery({
    queryKey: ['medical-lookups', lookup],
    queryFn: () => getInjuryLookup(lookup),
    staleTime: HALF_AN_HOUR,
  });
}

/** All lists and figures count an injury. */
export const useAddInjury = () => useWrite(addInjury);

/** The list of active injuries shows the step at once: it is long, and takes its time to be read again. */
function useRecoveryWrite<Input extends { id: string }>(
  write: (input: Input) => Promise<void>,
  stepOf: (input: Input) => Partial<RecoveryUpdate>,
) {
  // A write knows the status by its id, a row shows it by its name; this list leads from one to
  // the other.
  const statuses = useInjuryLookup('injury_status');
  return useRecordWrite({
    write,
    idOf: ({ id }) => id,
    lists: [ACTIVE_KEY],
    toRow: (injury: Injury, input) => {
      const { isRecovered, injuryStatusId } = stepOf(input);
      const chosen = statuses.data?.find((status) => status.id === injuryStatusId);
      // Null takes the row out, as a recovered injury is no longer active. An id that isn't found,
      // or a lookup that hasn't arrived, leaves the old status in place.
      return isRecovered ? null : { ...injury, status: chosen?.name ?? injury.status };
    },
    forgets: [REPORT_KEY],
  });
}

/**
 * The input may lack the recovery fields; then isRecovered is undefined and the row stays with its
 * status.
 */
export const useUpdateInjury = () =>
  useRecoveryWrite(
    ({ id, input }: { id: string; input: Partial<InjuryInput> }) => updateInjury(id, input),
    ({ input }) => input,
  );
export const useUpdateInjuryRecovery = () =>
  useRecoveryWrite(
    ({ id, update }: { id: string; update: RecoveryUpdate }) => updateInjuryRecovery(id, update),
    ({ update }) => update,
  );

export const useDeleteInjury = () =>
  useWrite(deleteInjury, {
    heard: 'form.deleted',
    updates: (id: string) => [
      { queryKey: ACTIVE_KEY, change: (held: HeldList<Injury>) => withRow(held, id, () => null) },
      {
        queryKey: REPORT_KEY,
        // An injury with noId stays even when its id is equal, because that id doesn't come from
        // the server: deleting "3" must not remove a row that is merely numbered 3.
        change: (held: ReportInjuries) => ({
          ...held,
          injuries: held.injuries.filter((one) => one.noId || one.id !== id),
        }),
      },
    ],
  });
