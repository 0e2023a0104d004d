import '@/i18n/testing';

import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { FormCard } from '../FormCard';
import { FormPhoneField } from './FormPhoneField';
import { FormTextInput } from './FormTextInput';
import { FormTimeField } from './FormTimeField';

const NO_NUMBER = 'Enter a number.';

test.each([
  ['decimal-pad', '1,500', '1500'],
  ['decimal-pad', '1,234.50', '1234.50'],
  ['decimal-pad', '٦٨،٥', '68.5'],
  ['decimal-pad', '2.5 ml', '2.5'],
  ['decimal-pad', '1/2', NO_NUMBER],
  ['decimal-pad', '1:30', NO_NUMBER],
  ['decimal-pad', '50-75', NO_NUMBER],
  ['decimal-pad', '.', NO_NUMBER],
  ['number-pad', '1,500', '1500'],
  ['number-pad', '12.5', 'Enter a whole number.'],
] as const)('in a %s %j, typed key by key, becomes %j', (keyboardType, typed, outcome) => {
  const save = jest.fn();
  function Form() {
    const [amount, setAmount] = useState('');
    const submit = { submitLabel: 'Save', onSubmit: () => save(amount), canSubmit: true, submitting: false };
    return (
      <FormCard needs={[]} {...submit}>
        <FormTextInput label="Amount" keyboardType={keyboardType} value={amount} onChangeText={setAmount} />
      </FormCard>
    );
  }
  render(<Form />);
  const field = screen.getByLabelText('Amount');
  for (const key of typed) fireEvent.changeText(field, field.props.value + key);
  expect(field).toHaveDisplayValue(typed);

  fireEvent(field, 'blur');
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  const isNumber = /^\d/.test(outcome);
  expect(save.mock.calls).toEqual(isNumber ? [[outcome]] : []);
  expect(field).toHaveDisplayValue(isNumber ? outcome : typed);
  if (!isNumber) expect(screen.getByText(outcome)).toBeVisible();
});

test('a stored number of another kind can be saved as long as nobody changes it', () => {
  const field = (value: string) => (
    <FormTextInput label="Points" keyboardType="number-pad" value={value} onChangeText={() => {}} />
  );
  render(field('-10'));
  expect(screen.queryByRole('alert')).toBeNull();
  screen.rerender(field('-1'));
  expect(screen.getByRole('alert')).toBeVisible();
});

test('a whole phone number finds its dial code', () => {
  function Phone() {
    const [phone, setPhone] = useState({ dial: '+20', number: '' });
    return (
      <>
        <FormPhoneField
          label={`Phone ${phone.dial}`}
          dialCode={phone.dial}
          onDialCodeChange={(dial) => setPhone((now) => ({ ...now, dial }))}
          value={phone.number}
          onChangeText={(number) => setPhone((now) => ({ ...now, number }))}
        />
      </>
    );
  }
  render(<Phone />);
  fireEvent.changeText(screen.getByLabelText('Phone +20'), '+٩٧١ 50 123 4567');
  expect(screen.getByLabelText('Phone +971')).toHaveDisplayValue('50 123 4567');
  fireEvent.changeText(screen.getByLabelText('Phone +971'), '0020100 123 4567');
  expect(screen.getByLabelText('Phone +20')).toHaveDisplayValue('100 123 4567');
  for (const typed of ['', '0', '00', '001']) fireEvent.changeText(screen.getByLabelText('Phone +20'), typed);
  expect(screen.getByLabelText('Phone +20')).toHaveDisplayValue('001');
});

test('a time that must follow another is offered only after it', () => {
  const choose = jest.fn();
  const field = (value: string) => (
    <FormTimeField label="End" after="21:30" value={value} onChange={choose} />
  );
  render(field(''));
  fireEvent.press(screen.getByRole('button', { name: 'End' }));
  expect(screen.queryByRole('button', { name: '8, Hour' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: '9, Hour' }));
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  expect(choose).toHaveBeenCalledWith('21:45');

  screen.rerender(field('21:30'));
  expect(screen.getByText('Choose a time after 9:30 PM')).toBeVisible();
});
