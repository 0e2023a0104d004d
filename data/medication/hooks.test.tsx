import { act, waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { renderInApp, testInClub } from '@/data/shared/testing';

import { getMedicationPlayerDetail, getMedicationPlayers, markDoseTaken } from './calls';
import {
  useDeletePlayerMedication,
  useMarkDoseTaken,
  useMedicationPlayerDetail,
  useUpdateBloodType,
  useUpdatePlayerMedication,
} from './hooks';

const { club } = testInClub(startClub);
let mend = () => {};
afterEach(() => mend());

test('a dose that was taken isn’t offered again while the record can’t be read', async () => {
  const patient = (await getMedicationPlayers()).find(
    ({ todaysTotal, todaysTaken }) => todaysTotal > todaysTaken,
  );
  const { result } = renderInApp(() => ({
    detail: useMedicationPlayerDetail(patient?.id ?? '', 3, 2026),
    mark: useMarkDoseTaken(),
  }));
  const doses = () => result.current.detail.data?.calendar.days.flatMap(({ schedule }) => schedule) ?? [];
  const open = () =>
    doses()
      .filter(({ status }) => status !== 'taken')
      .map(({ doseId }) => doseId);
  await waitFor(() => expect(open()).not.toEqual([]));
  const [first = '', ...others] = open();
  const read = await getMedicationPlayerDetail(patient?.id ?? '', 3, 2026);
  mend = club().twist('GET *', { status: 500 });
  const input = { doseId: first, takenTime: '08:00', read: () => Promise.resolve(read) };
  act(() => result.current.mark.mutate(input));
  await waitFor(() => expect(open()).toEqual(others));
});

test('a dose that a colleague has given meanwhile isn’t marked once more', async () => {
  const read = () => getMedicationPlayerDetail('5', 3, 2026);
  const doses = (await read()).calendar.days.flatMap(({ schedule }) => schedule);
  const { doseId = '' } = doses.find(({ status }) => status !== 'taken') ?? {};
  const { result } = renderInApp(() => useMarkDoseTaken());
  await markDoseTaken(doseId, '08:00');
  const mark = () => result.current.mutateAsync({ doseId, takenTime: '08:05', read });
  await act(() => expect(mark()).rejects.toThrow('medication.recordedBy'));
  expect(club().requests.filter(({ path }) => path.includes(doseId))).toHaveLength(1);
});

test('a prescription that was changed or ended isn’t shown as it was while the record can’t be read', async () => {
  const { result } = renderInApp(() => ({
    detail: useMedicationPlayerDetail('5', 3, 2026),
    update: useUpdatePlayerMedication(),
    remove: useDeletePlayerMedication(),
    type: useUpdateBloodType(),
  }));
  const record = () => result.current.detail.data;
  await waitFor(() => expect(record()).toBeDefined());
  const [first, ...others] = record()?.medications ?? [];
  if (!first) throw new Error('Nothing is prescribed');
  mend = club().twist('GET *', { status: 500 });

  const input = { ...first, dosageQuantity: '3', dosageTimes: ['21:00'] };
  act(() => result.current.update.mutate({ id: first.id, input }));
  const changed = { ...first, dosageQuantity: 3, dosageTimes: ['21:00'] };
  await waitFor(() => expect(record()?.medications).toEqual([changed, ...others]));

  act(() => result.current.type.mutate({ playerId: '5', bloodType: 'AB-' }));
  await waitFor(() => expect(record()?.player.bloodType).toBe('AB-'));

  act(() => result.current.remove.mutate(first.id));
  await waitFor(() => expect(record()?.medications).toEqual(others));
});

test('of two blood types the last one stays, though the record was opened anew and the first answer is slow', async () => {
  mend = club().twist('PATCH *', { after: 300, times: 1 });
  const open = () => renderInApp(() => useUpdateBloodType()).result.current;
  const [record, sameRecord] = [open(), open()];
  await act(() =>
    Promise.all([
      record.mutateAsync({ playerId: '5', bloodType: 'AB-' }),
      sameRecord.mutateAsync({ playerId: '5', bloodType: 'O+' }),
    ]),
  );
  expect((await getMedicationPlayerDetail('5', 3, 2026)).player.bloodType).toBe('O+');
});
