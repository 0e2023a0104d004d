import '@/i18n/testing';

import { fireEvent, render, screen } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { InApp, testInClub } from '@/data/shared/testing';

import { CourtField } from './CourtField';

const { club } = testInClub(startClub);

const court = {
  id: 7,
  name: 'Pitch',
  branch: { id: 1, name: 'Sea' },
  team_classification: [{ id: 3, name: 'Youth' }],
};

test.each([
  ['of the branch and classification', '3', { id: '1', name: 'By the sea' }, 'Pitch'],
  ['for a team without either', '', { id: '', name: '' }, 'Pitch'],
  ['of another branch', '3', { id: '2', name: 'Sea' }, /^No court for this sport takes/],
  ['of a branch that is known by its name', '3', { id: '', name: 'Sea' }, 'Pitch'],
  ['of another name', '', { id: '', name: 'Hill' }, /^No courts are set up/],
  ['of another classification', '4', { id: '1', name: '' }, /^No court for this sport takes/],
])('a court %s', async (_name, classificationId, branch, shown) => {
  club().twist('GET /stakeholders_dashboard/courts/', { status: 200, body: { courts: [court] }, times: 1 });
  const onChange = jest.fn();
  render(
    <CourtField
      sportId="1"
      classificationId={classificationId}
      branch={branch}
      value=""
      onChange={onChange}
    />,
    { wrapper: InApp },
  );
  if (shown !== 'Pitch') return void (await screen.findByText(shown));
  fireEvent.press(await screen.findByRole('button', { name: 'Court', disabled: false }));
  fireEvent.press(await screen.findByText(shown));
  expect(onChange).toHaveBeenCalledWith('7');
});
