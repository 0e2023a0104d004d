import { act, waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { usePlayerProfile } from '@/data/player-profile/hooks';
import { useStarCategories } from '@/data/players/hooks';
import { renderInApp, testInClub } from '@/data/shared/testing';

import { useReadAgain, useReport } from './reports';

const { sentBy } = testInClub(startClub);

test('pulling down reads the player and the tab in view again, and nothing else', async () => {
  const useScreen = (tab: string) => {
    useStarCategories();
    return [usePlayerProfile('5'), useReport(tab, '5', Boolean)].every(({ isFetched }) => isFetched);
  };
  const readAgain = renderInApp(() => useReadAgain('5')).result;
  const { result, rerender } = renderInApp(useScreen, 'injuries' as string);
  await waitFor(() => expect(result.current).toBe(true));
  rerender('location');
  await waitFor(() => expect(result.current).toBe(true));

  const sent = await sentBy(() => act(() => readAgain.current()));
  expect(sent.map(([call]) => call).sort()).toEqual([
    'GET /stakeholders_dashboard/player-location/?player_id=5',
    'GET /stakeholders_dashboard/player-profile/?player_id=5',
    'GET /user-generals/player-info/5/',
  ]);
});
