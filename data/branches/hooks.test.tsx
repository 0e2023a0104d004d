import { waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { renderInApp, testInClub } from '@/data/shared/testing';

import { useBranches } from './hooks';

const { club } = testInClub(startClub);

test('branches are searched without asking again', async () => {
  const { result, rerender } = renderInApp(useBranches, '' as string);
  await waitFor(() => expect(result.current.data?.length).toBeGreaterThan(1));
  const name = result.current.data?.[0]?.name ?? '';
  const asked = club().requests.length;
  rerender(` ${name.toUpperCase()} `);
  expect(result.current.data).toMatchObject([{ name }]);
  expect(club().requests).toHaveLength(asked);
});
