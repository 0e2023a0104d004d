import { act, waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { renderInApp, testInClub } from '@/data/shared/testing';

import { getMedicationPlayers } from './calls';
import { useMarkDoseTaken, useMedicationPlayerDetail } from './hooks';

const { club } = testInClub(() => startClub({ date: '2026-03-04T10:00:00' }));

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
  club().twist('GET *', { status: 500 });
  act(() => result.current.mark.mutate({ doseId: first, takenTime: '08:00' }));
  await waitFor(() => expect(open()).toEqual(others));
});
