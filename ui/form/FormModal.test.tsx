import '@/i18n/testing';

import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { leaveAll } from '@/core/questions';
import { useMutationOnce } from '@/core/server/once';
import { BrandedAlertHost } from '@/ui/alerts/BrandedAlertHost';

import { askToDiscard } from './askToDiscard';
import { FormModal } from './FormModal';
import { FormTextInput } from './field/FormTextInput';
import { useFormSave } from './useFormSave';
import { useFormValues } from './useFormValues';

/** The server: what it answers to a save, and to being asked for the record. */
const send = jest.fn<Promise<unknown>, [string]>();
const read = jest.fn<Promise<{ name: string; city: string }>, []>();
const close = jest.fn();
const follow = jest.fn();

interface Props {
  open?: boolean;
  adds?: boolean;
}

function TeamForm({ open = true, adds = false }: Props) {
  const form = useFormValues(open, { name: '', city: '' }, adds ? 'new' : read);
  const { name, city } = form.values;
  const saving = useFormSave(form, 'Could not save', close);
  const saveTeam = useMutationOnce({ mutationFn: send });
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() => saving.send(saveTeam, name, follow)}
      title="Team"
      canSubmit={name !== ''}
    >
      <FormTextInput label="Name" value={name} onChangeText={(text) => form.change({ name: text })} />
      <FormTextInput label="City" value={city} onChangeText={(text) => form.change({ city: text })} />
    </FormModal>
  );
}

const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>
    {children}
    <BrandedAlertHost />
  </QueryClientProvider>
);
const field = () => screen.getByLabelText('Name');
const save = () => screen.getByRole('button', { name: 'Save' });

beforeEach(() => [send, read, close, follow].forEach((mock) => mock.mockReset()));
afterEach(() => client.clear());

test('a form shows no fields and sends nothing before its record is read; who fails can ask again', async () => {
  let fail = (_failure: Error) => {};
  read.mockReturnValueOnce(new Promise((_resolve, reject) => (fail = reject)));
  render(<TeamForm />, { wrapper });
  expect(screen.queryByLabelText('Name')).toBeNull();
  fireEvent.press(save());

  fail(new Error('No answer'));
  const retry = await screen.findByRole('button', { name: 'Try again' });
  fireEvent.press(save());
  expect(send).not.toHaveBeenCalled();

  read.mockResolvedValueOnce({ name: 'Lions', city: '' });
  fireEvent.press(retry);
  expect(await screen.findByLabelText('Name')).toHaveDisplayValue('Lions');
});

test('each opening asks anew', async () => {
  let answerLate = (_team: { name: string; city: string }) => {};
  read.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const { rerender } = render(<TeamForm />, { wrapper });
  rerender(<TeamForm open={false} />);

  read.mockResolvedValueOnce({ name: 'Bears', city: '' });
  rerender(<TeamForm />);
  await act(async () => answerLate({ name: 'Lions', city: '' }));
  expect(await screen.findByLabelText('Name')).toHaveDisplayValue('Bears');
});

test('what a colleague changes meanwhile comes into the form, but not over what is being typed', async () => {
  read.mockResolvedValueOnce({ name: 'Lions', city: 'Cairo' });
  render(<TeamForm />, { wrapper });
  await screen.findByLabelText('Name');
  fireEvent.changeText(field(), 'Tigers');
  read.mockResolvedValueOnce({ name: 'Bears', city: 'Giza' });
  await act(() => client.refetchQueries());
  await screen.findByDisplayValue('Giza');
  expect(field()).toHaveDisplayValue('Tigers');
});

/** A save under way, which the test ends. */
function sendTeam(name: string) {
  let end = { agree: () => {}, refuse: () => {} };
  send.mockReturnValueOnce(
    new Promise((resolve, reject) => {
      end = { agree: () => resolve(undefined), refuse: () => reject(new Error('Taken')) };
    }),
  );
  fireEvent.changeText(field(), name);
  fireEvent.press(save());
  return end;
}

test('what was picked for an earlier opening doesn’t reach the next one', async () => {
  const { rerender } = render(<TeamForm adds />, { wrapper });
  const pickLate = (await screen.findByLabelText('Name')).props.onChangeText as (text: string) => void;
  rerender(<TeamForm adds open={false} />);
  rerender(<TeamForm adds />);
  act(() => pickLate('Lions'));
  expect(await screen.findByLabelText('Name')).toHaveDisplayValue('');
});

test('a save that ends late leaves the form alone that was opened since', async () => {
  const { rerender } = render(<TeamForm adds />, { wrapper });
  const first = sendTeam('Lions');
  rerender(<TeamForm adds open={false} />);
  rerender(<TeamForm adds />);
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Bears');
  await act(async () => first.agree());
  expect([close, follow].map((mock) => mock.mock.calls.length)).toEqual([0, 0]);

  const second = sendTeam('Bears');
  await act(async () => second.agree());
  expect([close, follow].map((mock) => mock.mock.calls.length)).toEqual([1, 1]);
});

test('what an earlier opening is still saving isn’t sent again, and ends for the form that is open', async () => {
  const { rerender } = render(<TeamForm adds />, { wrapper });
  const first = sendTeam('Lions');
  rerender(<TeamForm adds open={false} />);
  rerender(<TeamForm adds />);
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Lions');
  fireEvent.press(save());
  await act(async () => first.agree());
  expect([send, close, follow].map((mock) => mock.mock.calls.length)).toEqual([1, 1, 1]);
});

test('a record is read again only when what an earlier opening has changed of it has arrived', async () => {
  read.mockResolvedValueOnce({ name: 'Lions', city: '' });
  const { rerender } = render(<TeamForm />, { wrapper });
  await screen.findByLabelText('Name');
  const first = sendTeam('Bears');
  rerender(<TeamForm open={false} />);
  rerender(<TeamForm />);
  await act(async () => {});
  expect(read).toHaveBeenCalledTimes(1);

  read.mockResolvedValueOnce({ name: 'Bears', city: '' });
  await act(async () => first.agree());
  expect(await screen.findByLabelText('Name')).toHaveDisplayValue('Bears');
});

test('a refusal keeps the entries, and is told to whoever has closed the form too', async () => {
  const { rerender } = render(<TeamForm adds />, { wrapper });
  const first = sendTeam('Lions');
  expect(field()).toHaveProp('editable', false);
  await act(async () => first.refuse());
  await screen.findByText('Taken');
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  await waitForElementToBeRemoved(() => screen.queryByText('Taken'));
  expect(field()).toHaveDisplayValue('Lions');
  expect(field()).toHaveProp('editable', true);

  const second = sendTeam('Bears');
  rerender(<TeamForm adds open={false} />);
  await act(async () => second.refuse());
  await screen.findByText('Taken');
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
});

test('after a failed save the form knows what the club has stored all the same', async () => {
  read.mockResolvedValueOnce({ name: 'Lions', city: '' }).mockResolvedValue({ name: 'Bears', city: '' });
  render(<TeamForm />, { wrapper });
  await screen.findByLabelText('Name');
  const saving = sendTeam('Bears');
  await act(async () => saving.refuse());
  fireEvent.press(await screen.findByRole('button', { name: 'OK' }));
  await waitForElementToBeRemoved(() => screen.queryByText('Taken'));
  // Nothing is left that would be asked about.
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(close).toHaveBeenCalled();
});

test.each(['agree', 'refuse'] as const)(
  'leaving while it is being saved asks, until there is nothing left to ask, and goes on if it is stored: %s',
  async (end) => {
    const { rerender } = render(<TeamForm adds />, { wrapper });
    close.mockImplementation(() => rerender(<TeamForm adds open={false} />));
    const saving = sendTeam('Lions');
    const go = jest.fn();
    act(() => leaveAll(go));
    await screen.findByText('Still being saved');
    expect(close).not.toHaveBeenCalled();
    await act(async () => saving[end]());
    expect(screen.queryByText('Still being saved')).toBeNull();
    expect([close, go].map((mock) => mock.mock.calls.length)).toEqual(end === 'agree' ? [1, 1] : [0, 0]);
    if (end === 'agree') return;
    await screen.findByText('Taken');
    fireEvent.press(screen.getByRole('button', { name: 'OK' }));
    await waitForElementToBeRemoved(() => screen.queryByText('Taken'));
  },
);

test('whoever leaves what is being saved is asked once, also on the way out of the app', async () => {
  render(<TeamForm adds />, { wrapper });
  sendTeam('Lions');
  act(() => leaveAll(() => askToDiscard(follow, true)));
  expect(follow).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Leave' }));
  expect(follow).toHaveBeenCalledTimes(1);
  await waitForElementToBeRemoved(() => screen.queryByText('Still being saved'));
});

test('a form can’t be saved until its owner finds it whole', () => {
  render(<TeamForm adds />, { wrapper });
  fireEvent.press(save());
  expect(save()).toBeDisabled();
  expect(send).not.toHaveBeenCalled();
  fireEvent.changeText(field(), 'Lions');
  expect(save()).toBeEnabled();
});

test('closing asks once before it loses something, and only then', async () => {
  render(<TeamForm adds />, { wrapper });
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  fireEvent.changeText(field(), 'Lions');
  press('Close');
  press('Cancel');
  press('Keep editing');
  await waitForElementToBeRemoved(() => screen.queryByText('Discard changes?'));
  expect(close).not.toHaveBeenCalled();

  press('Cancel');
  press('Discard');
  await waitForElementToBeRemoved(() => screen.queryByText('Discard changes?'));
  expect(close).toHaveBeenCalledTimes(1);

  // A notification leads past the form, whose screen would ask too.
  act(() => leaveAll(() => askToDiscard(follow)));
  expect(follow).not.toHaveBeenCalled();
  press('Discard');
  expect([close, follow].map((mock) => mock.mock.calls.length)).toEqual([2, 1]);
  await waitForElementToBeRemoved(() => screen.queryByText('Discard changes?'));

  fireEvent.changeText(field(), '');
  press('Cancel');
  expect(close).toHaveBeenCalledTimes(3);
});
