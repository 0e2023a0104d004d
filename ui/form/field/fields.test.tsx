import '@/i18n/testing';

import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { FormPhoneField } from './FormPhoneField';
import { FormTextInput } from './FormTextInput';
import { FormTimeField } from './FormTimeField';

test('a field for a number holds one, whatever digits the keyboard has', () => {
  function Weight() {
    const [weight, setWeight] = useState('');
    return (
      <FormTextInput label="Weight" keyboardType="decimal-pad" value={weight} onChangeText={setWeight} />
    );
  }
  render(<Weight />);
  fireEvent.changeText(screen.getByLabelText('Weight'), '٦٨٫٥');
  expect(screen.getByLabelText('Weight')).toHaveDisplayValue('68.5');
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
