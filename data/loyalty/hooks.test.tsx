/*
 * Runs the access and summary hooks side by side against a test club and checks that they live off
 * one shared summary query: a single refusal closes the programme, and a later good answer opens
 * it again.
 */
import { act, waitFor } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { renderInApp, testInClub } from '@/data/shared/testing';

import { useLoyaltyAccess, useLoyaltySummary } from './hooks';

const { club } = testInClub(startClub);

test('the programme is closed until the server opens it, and asked about once', async () => {
  const asked = club().requests.length;
  const open = club().twist('GET /loyalty/*', { status: 403, body: { data: { reason: 'NO_CLUB' } } });
  const { result } = renderInApp(() => ({ access: useLoyaltyAccess(), summary: useLoyaltySummary() }));
  expect(result.current.access).toEqual({ available: true, reason: null, isLoading: true });
  await waitFor(() => expect(result.current.access.available).toBe(false));
  expect(result.current.access).toEqual({ available: false, reason: 'NO_CLUB', isLoading: false });
  // A reader mounted after the refusal is closed from its first render and sends nothing, so the
  // count below grows by one only.
  expect(renderInApp(useLoyaltyAccess).result.current.available).toBe(false);
  expect(club().requests).toHaveLength(asked + 1);

  open();
  await act(() => result.current.summary.refetch());
  expect(result.current.access).toEqual({ available: true, reason: null, isLoading: false });
});
