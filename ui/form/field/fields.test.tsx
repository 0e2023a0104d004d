/*
 * Types into the number, phone and time fields as a user would, and checks what their owner gets,
 * what the field shows and which fault is told. Small owners keep the value in state where typing
 * has to build up; elsewhere the value is given and a rerender stands for the change. `FormFields`
 * gets the stored record as `edits`, which decides whether a faulty value may stay.
 */
import '@/i18n/testing';

import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';

import { internationalNumber } from '@/core/countries/phoneNumbers';

import { FormCard } from '../FormCard';
import { FormFields } from '../FormFields';
import { FormPhoneField } from './FormPhoneField';
import { FormTextInput } from './FormTextInput';
import { FormTimeField } from './FormTimeField';

const NO_NUMBER = 'Enter a number.';

// The last column is either the number that is saved or the message that is shown instead.
test.each([
  ['decimal-pad', '1,500', '1500'],
  ['decimal-pad', '1,234.50', '1234.50'],
  ['decimal-pad', '٦٨،٥', '68.5'],
  ['decimal-pad', '2.5 ml', NO_NUMBER],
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
    // `save` gets the owner's amount, which can differ from the text in the field. As `canSubmit`
    // is true, only the text itself can keep the form from being saved.
    const submit = { submitLabel: 'Save', onSubmit: () => save(amount), canSubmit: true, submitting: false };
    return (
      <FormCard needs={[]} {...submit}>
        <FormTextInput
          label="Amount"
          keyboardType={keyboardType}
          maxLength={7}
          value={amount}
          onChangeText={setAmount}
        />
      </FormCard>
    );
  }
  render(<Form />);
  const field = screen.getByLabelText('Amount');
  for (const key of typed) {
    // Adds a key to the shown text and cuts it as a native input would. '1,234.50' has eight
    // characters and must still fit a limit of 7, since its number has seven; that works only if
    // the input gets no limit, as slice(0, undefined) cuts nothing.
    fireEvent.changeText(field, (field.props.value + key).slice(0, field.props.maxLength));
  }
  // Until the field is left it shows the text just as it was typed, comma and all.
  expect(field).toHaveDisplayValue(typed);

  fireEvent(field, 'blur');
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  // Numbers begin with a digit and the messages don't, so this tells the two kinds of outcome
  // apart.
  const isNumber = /^\d/.test(outcome);
  expect(save.mock.calls).toEqual(isNumber ? [[outcome]] : []);
  // Leaving the field turns '1,500' into '1500', but a text that means no number stays for the
  // user to correct.
  expect(field).toHaveDisplayValue(isNumber ? outcome : typed);
  if (!isNumber) expect(screen.getByText(outcome)).toBeVisible();
});

test.each(['-10', '12 pieces'])(
  'a stored %j can be saved in a field of whole numbers as long as nobody changes it',
  (stored) => {
    // `edits` keeps the stored value throughout, while `value` is what the field holds at the
    // moment.
    const field = (value: string, key?: string) => (
      <FormFields held={false} edits={{ points: stored }}>
        <FormTextInput
          key={key}
          label="Points"
          keyboardType="number-pad"
          value={value}
          onChangeText={() => {}}
        />
      </FormFields>
    );
    render(field(stored));
    expect(screen.queryByRole('alert')).toBeNull();
    screen.rerender(field('-1'));
    expect(screen.getByRole('alert')).toBeVisible();
    // Another key mounts the field anew. '-1' is still wrong, because it is compared with the
    // stored record and not with the value that the field first had.
    screen.rerender(field('-1', 'drawn anew'));
    expect(screen.getByRole('alert')).toBeVisible();
  },
);

// The columns are the text typed first, what is then typed before it, the code on the country
// button and the number sent. An empty last column means that nothing can be sent.
test.each([
  ['0100 123 4567', '', '+20', '+201001234567'],
  ['01001234567', '+20', '+20', '+201001234567'],
  ['0020 0100 123 4567', '', '+20', '+201001234567'],
  ['+971 50 123 4567', '', '+971', '+971501234567'],
  ['321 2345', '+269 ', '+—', '+2693212345'],
  ['0100 123 4567 / 0111 222 3333', '', '+20', ''],
  ['971501234567', '', '+971', '+971501234567'],
])(
  'a phone number typed as %j, with %j before it, has the code %j and is sent as %j',
  (end, start, code, sent) => {
    // Copied out of the component on each render, so that the test can read the owner's state.
    let entries = { dial: '+20', number: '' };
    function Phone() {
      const [phone, setPhone] = useState(entries);
      entries = phone;
      return (
        <FormPhoneField
          dialCode={phone.dial}
          onDialCodeChange={(dial) => setPhone((now) => ({ ...now, dial }))}
          value={phone.number}
          onChangeText={(number) => setPhone((now) => ({ ...now, number }))}
        />
      );
    }
    render(<Phone />);
    const field = screen.getByLabelText('Phone Number');
    const type = (text: string) => fireEvent.changeText(field, text);
    // Each keystroke hands over the whole text so far: '0', '01', '010' and so on.
    for (const place of end.split('').keys()) type(end.slice(0, place + 1));
    // Puts the start in front key by key: '+20' before '01001234567' gives '+01001234567',
    // '+201001234567', then '+2001001234567'. These halfway texts must not spoil the end result.
    // An empty start skips the loop.
    for (const place of start.split('').keys()) type(start.slice(0, place + 1) + end);
    expect(field).toHaveDisplayValue(start + end);
    const country = screen.getByRole('button', { name: 'Country code' });
    expect(within(country).getByText(code)).toBeVisible();
    expect(internationalNumber(entries.dial, entries.number)).toBe(sent);
    // The message must be there exactly when there is no number to send, as with two numbers in
    // one field.
    expect(!screen.queryByText(/^Enter one phone number/)).toBe(sent !== '');
    fireEvent(field, 'blur');
    // Leaving the field may rewrite its text, but not the number that is sent.
    expect(internationalNumber(entries.dial, entries.number)).toBe(sent);
    // The code has moved to the country button, so the field needs to show only the rest.
    if (start + end === '+971 50 123 4567') expect(field).toHaveDisplayValue('50 123 4567');

    // A country chosen by hand replaces the code that the typed number brought along.
    fireEvent.press(country);
    fireEvent.press(screen.getByText(/Albania/));
    expect(within(country).getByText('+355')).toBeVisible();
  },
);

test.each([
  ['1001234567', false],
  ['222734567', false],
  ['10012345678', true],
  // It would be one of America.
  ['12012345678', true],
  ['100123', true],
])('beside +20, %s has a wrong length: %s', (value, isWrong) => {
  // The same element is drawn twice: alone, where its length is judged, and then as a stored
  // value.
  const field = (
    <FormPhoneField dialCode="+20" value={value} onDialCodeChange={jest.fn()} onChangeText={jest.fn()} />
  );
  const { unmount } = render(field);
  const told = () => screen.queryByText('Phone numbers of this country have another length.') !== null;
  expect(told()).toBe(isWrong);
  // Without this the message of the first drawing would still be found after the second.
  unmount();
  // Whatever is stored may stay.
  render(
    <FormFields held={false} edits={{ number: value }}>
      {field}
    </FormFields>,
  );
  expect(told()).toBe(false);
});

test('a stored phone number is checked again in another country, and stays in its own', () => {
  // Ten digits are too many for both countries, so only being stored can excuse the number.
  const value = '1001234567';
  const field = (dialCode: string) => (
    <FormFields held={false} edits={{ value }}>
      <FormPhoneField
        dialCode={dialCode}
        value={value}
        onDialCodeChange={jest.fn()}
        onChangeText={jest.fn()}
      />
    </FormFields>
  );
  // Both have numbers of eight digits.
  const { rerender } = render(field('+974'));
  // Rerenders the one mounted field, so the codes are tried one after another and not each on a
  // new field.
  const told = (dialCode: string) => {
    rerender(field(dialCode));
    return screen.queryByText('Phone numbers of this country have another length.') !== null;
  };
  expect(['+974', '+965', '+974'].map(told)).toEqual([false, true, false]);
});

test('a wrong phone number that another field of the record holds is still wrong, until the club has it', () => {
  // `emergency` already holds the faulty number. That must not excuse it in the field that started
  // with '1001234567'.
  const record = { number: '1001234567', emergency: '100123' };
  const field = (value: string, edits: object = record) => (
    <FormFields held={false} edits={edits}>
      <FormPhoneField dialCode="+20" value={value} onDialCodeChange={jest.fn()} onChangeText={jest.fn()} />
    </FormFields>
  );
  const { rerender } = render(field('1001234567'));
  rerender(field('100123'));
  fireEvent(screen.getByLabelText('Phone Number'), 'blur');
  const fault = 'Phone numbers of this country have another length.';
  expect(screen.getByText(fault)).toBeVisible();
  const stored = { ...record, number: '100123' };
  // Now the record has the number in this field's own place too, and the fault goes.
  rerender(field('100123', stored));
  expect(screen.queryByText(fault)).toBeNull();
  // A colleague changes something else while its user tries another one.
  const later = { ...stored, city: 'Giza' };
  // The record changes while the field holds '12', which isn't stored. Coming back to '100123'
  // must still count as coming back to the stored number.
  rerender(field('12', stored));
  rerender(field('12', later));
  rerender(field('100123', later));
  expect(screen.queryByText(fault)).toBeNull();
});

test('a time that must follow another is offered only after it', () => {
  const choose = jest.fn();
  const field = (value: string) => (
    <FormTimeField label="End" after="21:30" value={value} onChange={choose} />
  );
  render(field(''));
  fireEvent.press(screen.getByRole('button', { name: 'End' }));
  // 8 would be 20:00 to 20:59, all before 21:30.
  expect(screen.queryByRole('button', { name: '8, Hour' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: '9, Hour' }));
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  // Only the hour was pressed; the minutes come out as 45, since 21:00 would be too early.
  expect(choose).toHaveBeenCalledWith('21:45');

  // The very same time isn't after it, so it gets the message as well.
  screen.rerender(field('21:30'));
  expect(screen.getByText('Choose a time after 9:30 PM')).toBeVisible();
});
