import '@/i18n/testing';

import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { held, startClub } from '@/club-server/testing';
import { queryClient } from '@/core/server/queryClient';
import { AuthProvider } from '@/core/session/authStore';
import { testInClub } from '@/data/shared/testing';

import { CreateAnnouncementModal } from './CreateAnnouncementModal';

const { club } = testInClub(startClub);

const SPORTS = 'GET /stakeholders_dashboard/sports-list/';
const TEAMS = 'GET /stakeholders_dashboard/sports-details/';
const sports = [
  { id: 1, name: 'Judo' },
  { id: 2, name: 'Chess' },
];
const text = { title: 'Moved', body: 'To six.' };

const post = () => screen.getByRole('button', { name: 'Post announcement' });
const tick = async (field: string, ...names: string[]) => {
  fireEvent.press(screen.getByRole('button', { name: field }));
  for (const name of names) fireEvent.press(await screen.findByRole('checkbox', { name }));
  fireEvent.press(screen.getByRole('button', { name: field }));
};

/** The form with its texts filled in, in a club with these teams in every sport. */
async function compose(teams: object[], onClose = jest.fn()) {
  club().twist(SPORTS, { status: 200, body: { sports }, times: 1 });
  club().twist(TEAMS, { status: 200, body: { teams_list: teams } });
  render(
    <QueryClientProvider client={queryClient}>
      <AuthProvider>
        <CreateAnnouncementModal visible onClose={onClose} />
      </AuthProvider>
    </QueryClientProvider>,
  );
  fireEvent.changeText(screen.getByLabelText('Title'), ` ${text.title} `);
  fireEvent.changeText(screen.getByLabelText('Message'), text.body);
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  return onClose;
}

const sent = () => club().requests.findLast(({ method }) => method === 'POST')?.body;

test('a ticked name stands for every team that it names, and for no team without an id', async () => {
  const onClose = await compose([
    { id: 4, name: 'U12' },
    { id: 5, name: 'U12' },
    { name: 'U12' },
    { id: 'x', name: 'U14' },
  ]);
  await tick('Sports', 'Judo');
  await waitFor(() => expect(screen.getByText('Choose teams')).toBeVisible());
  expect(post()).toBeDisabled();
  await tick('Teams', 'U12');
  fireEvent.press(post());
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(sent()).toEqual({ ...text, team_id: [4, 5] });
});

test('a whole sport is addressed only when it is known to have no teams', async () => {
  const onClose = await compose([]);
  club().twist(TEAMS, { status: 400, times: 1 });
  await tick('Sports', 'Judo', 'Chess');
  fireEvent.press(screen.getByRole('button', { name: 'Teams' }));
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(post()).toBeDisabled();

  const answer = held();
  club().twist(TEAMS, { after: answer.until, status: 200, body: [], times: 1 });
  fireEvent.press(retry);
  expect(await screen.findAllByText('Loading…')).not.toHaveLength(0);
  expect(post()).toBeDisabled();

  answer.release();
  expect(await screen.findAllByText('No teams in the chosen sports')).not.toHaveLength(0);
  fireEvent.press(post());
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(sent()).toEqual({ ...text, sport_id: [1, 2] });
});

test('who posts to teams is told which chosen sport has none', async () => {
  const onClose = await compose([{ id: 4, name: 'U12' }]);
  club().twist(TEAMS, { status: 200, body: [], times: 1 });
  await tick('Sports', 'Judo');
  expect(await screen.findByText('No teams in the chosen sports')).toBeVisible();
  expect(screen.queryByText(/^Not sent to/)).toBeNull();

  await tick('Sports', 'Chess');
  expect(await screen.findByText(/Not sent to sports without teams: .*Judo/)).toBeVisible();
  await tick('Teams', 'U12 · Chess');
  fireEvent.press(post());
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(sent()).toEqual({ ...text, team_id: [4] });
});
