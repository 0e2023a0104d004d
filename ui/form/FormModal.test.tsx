import '@/i18n/testing';

import { fireEvent, render, screen } from '@testing-library/react-native';

import { FormModal } from './FormModal';
import { FormTextInput } from './FormTextInput';
import type { StoredRead } from './storedRead';
import { useFormValues } from './useFormValues';

const send = jest.fn();
const refetch = jest.fn();
const read = (answer: Partial<StoredRead>): StoredRead => ({
  data: undefined,
  error: null,
  refetch,
  ...answer,
});

interface Props {
  open?: boolean;
  team: StoredRead;
  saving?: boolean;
}

function TeamForm({ open = true, team, saving = false }: Props) {
  const stored = team.data as { name: string } | undefined;
  const [values, change] = useFormValues(open, stored, { name: '' });
  return (
    <FormModal
      visible={open}
      onClose={jest.fn()}
      onSubmit={() => send(values.name)}
      title="Team"
      canSubmit={!saving}
      stored={team}
    >
      <FormTextInput label="Name" value={values.name} onChangeText={(name) => change({ name })} />
    </FormModal>
  );
}

const field = () => screen.getByLabelText('Name');
const save = () => screen.getByRole('button', { name: 'Save' });

beforeEach(() => jest.clearAllMocks());

test.each([
  ['is still being read', read({})],
  ['could not be read', read({ error: new Error('No answer') })],
])('a form whose record %s shows no fields and sends nothing', (_name, team) => {
  render(<TeamForm team={team} />);
  expect(screen.queryByLabelText('Name')).toBeNull();
  fireEvent.press(save());
  expect(send).not.toHaveBeenCalled();
});

test('a record that could not be read can be asked for again, and fills the form when it comes', () => {
  const { rerender } = render(<TeamForm team={read({ error: new Error('No answer') })} />);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(refetch).toHaveBeenCalledTimes(1);
  rerender(<TeamForm team={read({ data: { name: 'Lions' } })} />);
  expect(field()).toHaveDisplayValue('Lions');
});

test('no later answer, good or bad, replaces what is being typed; the next opening starts from the record', async () => {
  const { rerender } = render(<TeamForm team={read({ data: { name: 'Lions' } })} />);
  fireEvent.changeText(field(), 'Tigers');
  rerender(<TeamForm team={read({ data: { name: 'Bears' }, error: new Error('No answer') })} />);
  expect(field()).toHaveDisplayValue('Tigers');

  rerender(<TeamForm open={false} team={read({ data: { name: 'Bears' } })} />);
  rerender(<TeamForm team={read({ data: { name: 'Bears' } })} />);
  expect(await screen.findByLabelText('Name')).toHaveDisplayValue('Bears');
});

test('a double tap sends once, a later one and one after a failed save again', () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(10_000);
  const team = read({ data: { name: 'Lions' } });
  const { rerender } = render(<TeamForm team={team} />);
  fireEvent.press(save());
  fireEvent.press(save());
  expect(send.mock.calls).toEqual([['Lions']]);
  clock.mockReturnValue(12_000);
  fireEvent.press(save());
  expect(send).toHaveBeenCalledTimes(2);
  rerender(<TeamForm team={team} saving />);
  rerender(<TeamForm team={team} />);
  fireEvent.press(save());
  expect(send).toHaveBeenCalledTimes(3);
  clock.mockRestore();
});
