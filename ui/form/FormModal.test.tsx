import '@/i18n/testing';

import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { BrandedAlertHost } from '@/ui/alerts/BrandedAlertHost';

import { FormModal } from './FormModal';
import { FormTextInput } from './FormTextInput';
import { useFormValues } from './useFormValues';

const send = jest.fn();
const close = jest.fn();
/** The server, with one answer for each time that it is asked. */
const read = jest.fn<Promise<{ name: string }>, []>();

interface Props {
  open?: boolean;
  saving?: boolean;
  adds?: boolean;
}

function TeamForm({ open = true, saving = false, adds = false }: Props) {
  const form = useFormValues(open, { name: '' }, adds ? undefined : read);
  return (
    <FormModal
      form={form}
      onClose={close}
      onSubmit={() => send(form.values.name)}
      title="Team"
      canSubmit={!saving && form.values.name !== ''}
    >
      <FormTextInput label="Name" value={form.values.name} onChangeText={(name) => form.change({ name })} />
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

beforeEach(() => [send, close, read].forEach((mock) => mock.mockReset()));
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

  read.mockResolvedValueOnce({ name: 'Lions' });
  fireEvent.press(retry);
  expect(await screen.findByLabelText('Name')).toHaveDisplayValue('Lions');
});

test('each opening asks anew, and nothing replaces what is being typed', async () => {
  let answerLate = (_team: { name: string }) => {};
  read.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const { rerender } = render(<TeamForm />, { wrapper });
  rerender(<TeamForm open={false} />);

  read.mockResolvedValueOnce({ name: 'Bears' });
  rerender(<TeamForm />);
  await act(async () => answerLate({ name: 'Lions' }));
  expect(await screen.findByLabelText('Name')).toHaveDisplayValue('Bears');

  fireEvent.changeText(field(), 'Tigers');
  await act(() => client.invalidateQueries());
  expect(field()).toHaveDisplayValue('Tigers');
  expect(read).toHaveBeenCalledTimes(2);
});

test('a double tap sends once, a later one and one after a failed save again', () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(10_000);
  const { rerender } = render(<TeamForm adds />, { wrapper });
  fireEvent.changeText(field(), 'Lions');
  fireEvent.press(save());
  fireEvent.press(save());
  expect(send.mock.calls).toEqual([['Lions']]);
  clock.mockReturnValue(12_000);
  fireEvent.press(save());
  expect(send).toHaveBeenCalledTimes(2);
  rerender(<TeamForm adds saving />);
  rerender(<TeamForm adds />);
  fireEvent.press(save());
  expect(send).toHaveBeenCalledTimes(3);
  clock.mockRestore();
});

test('a form that can’t be saved yet names what it still needs', () => {
  render(<TeamForm adds />, { wrapper });
  expect(screen.getByText('Still needed: Name')).toBeVisible();
  fireEvent.changeText(field(), 'Lions');
  expect(screen.queryByText(/Still needed/)).toBeNull();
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

  fireEvent.changeText(field(), '');
  press('Cancel');
  expect(close).toHaveBeenCalledTimes(2);
});
