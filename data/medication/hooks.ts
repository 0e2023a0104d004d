import { useQueryClient } from '@tanstack/react-query';

import type { TimeOfDay } from '@/core/dates/timeValues';
import { useSearch, useSessionQuery, useWrite } from '@/data/shared/hooks';

import {
  bulkCreateMedications,
  createPlayerMedication,
  deletePlayerMedication,
  getMedicationOverview,
  getMedicationPlayerDetail,
  getMedicationPlayers,
  getMedicationTypes,
  getMyMedicationDetail,
  markDoseTaken,
  updateBloodType,
  updatePlayerMedication,
} from './calls';
import type { MedicationInput, MedicationPlayerFilters } from './calls';
import { withBloodType, withMedication, withTaken } from './records';
import type { BloodType, MedicationDetail } from './records';

export const MEDICATION_KEY = ['medication'];
const DETAILS_KEY = [...MEDICATION_KEY, 'playerDetail'];
const MY_DETAIL_KEY = [...MEDICATION_KEY, 'myDetail'];

export function useMedicationOverview() {
  return useSessionQuery({ queryKey: [...MEDICATION_KEY, 'overview'], queryFn: getMedicationOverview });
}

export function useMedicationPlayers({ search = '', ...filters }: MedicationPlayerFilters = {}) {
  return useSearch({
    queryKey: [...MEDICATION_KEY, 'players', filters],
    search,
    read: (signal) => getMedicationPlayers({ search, ...filters }, signal),
  });
}

/** A month leaves the one before it on screen until it is there; another player's record never does. */
export function useMedicationPlayerDetail(playerId: string, month: number, year: number) {
  const ofPlayer = [...DETAILS_KEY, playerId];
  return useSessionQuery({
    queryKey: [...ofPlayer, month, year],
    queryFn: () => getMedicationPlayerDetail(playerId, month, year),
    keepLast: ofPlayer,
    enabled: playerId !== '',
  });
}

export function useMyMedicationDetail(month: number, year: number, enabled = true) {
  return useSessionQuery({
    queryKey: [...MY_DETAIL_KEY, month, year],
    queryFn: () => getMyMedicationDetail(month, year),
    keepLast: true,
    // Whoever has no record won't have one in a second.
    retry: false,
    enabled,
  });
}

export function useMedicationTypes() {
  return useSessionQuery({
    queryKey: [...MEDICATION_KEY, 'types'],
    queryFn: getMedicationTypes,
    staleTime: 300_000,
  });
}

/**
 * What has been written shows also while the records can't be read again: nobody may be given a dose twice, or one that
 * has been changed.
 */
function useChangeDetails() {
  const queries = useQueryClient();
  return (change: (detail: MedicationDetail) => MedicationDetail) => {
    for (const queryKey of [DETAILS_KEY, MY_DETAIL_KEY]) {
      queries.setQueriesData<MedicationDetail>({ queryKey }, (detail) => detail && change(detail));
    }
  };
}

export function useMarkDoseTaken() {
  const changeDetails = useChangeDetails();
  return useWrite(
    async ({ doseId, takenTime }: { doseId: string; takenTime?: TimeOfDay }) => {
      await markDoseTaken(doseId, takenTime);
      changeDetails((detail) => withTaken(detail, doseId));
    },
    { awaits: [MEDICATION_KEY] },
  );
}

export function useUpdateBloodType() {
  const changeDetails = useChangeDetails();
  return useWrite(
    async ({ playerId, bloodType }: { playerId: string; bloodType: BloodType }) => {
      await updateBloodType(playerId, bloodType);
      changeDetails((detail) => withBloodType(detail, playerId, bloodType));
    },
    { recordOf: ({ playerId }) => `blood type ${playerId}` },
  );
}

export const useCreatePlayerMedication = () =>
  useWrite(({ playerId, input }: { playerId: string; input: MedicationInput }) =>
    createPlayerMedication(playerId, input),
  );

export function useUpdatePlayerMedication() {
  const changeDetails = useChangeDetails();
  return useWrite(async ({ id, input }: { id: string; input: MedicationInput }) => {
    await updatePlayerMedication(id, input);
    const dosageQuantity = Number(input.dosageQuantity);
    const dosageTimes = [...input.dosageTimes];
    changeDetails((detail) =>
      withMedication(detail, id, (stored) => ({ ...stored, ...input, dosageQuantity, dosageTimes })),
    );
  });
}

export function useDeletePlayerMedication() {
  const changeDetails = useChangeDetails();
  return useWrite(
    async (id: string) => {
      await deletePlayerMedication(id);
      changeDetails((detail) => withMedication(detail, id, () => null));
    },
    { heard: 'form.deleted' },
  );
}

export const useBulkCreateMedications = () =>
  useWrite(({ playerIds, input }: { playerIds: readonly string[]; input: MedicationInput }) =>
    bulkCreateMedications(playerIds, input),
  );
