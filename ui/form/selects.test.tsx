/*
 * Works the select fields by button names, checkboxes and typed text, and reads the outcome from
 * the screen or from mocks. Only the colours test feeds a choice back into the props; elsewhere a
 * press leaves them as they were, so the next one starts from the same values. The failed search
 * gets its query as a plain object, which makes the repeat visible as a call of `refetch`.
 */
import '@/i18n/testing';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { FormMultiSelect } from './FormMultiSelect';
import { FormSelect } from './FormSelect';
import { MultiSelectSearch } from './MultiSelectSearch';
import { PersonField } from './PersonField';
import { SearchSelect } from './SearchSelect';
import { StepperSelect } from './StepperSelect';

const button = (name: string) => screen.getByRole('button', { name });
const box = (name: string) => screen.getByRole('checkbox', { name });
const COLOURS = ['Red', 'Green', 'Blue'];

test('only one list is open, and a pick closes it', () => {
  const pick = jest.fn();
  render(
    <>
      <FormSelect label="Sport" value={null} onChange={pick} options={['Judo', 'Tennis']} />
      <StepperSelect
        noun="Week"
        value="b"
        onChange={pick}
        options={[
          { key: 'a', label: 'First' },
          { key: 'b', label: 'Second' },
        ]}
      />
    </>,
  );
  fireEvent.press(button('Second — choose a different week'));
  expect(button('First')).toBeVisible();

  fireEvent.press(button('Sport'));
  // The stepper's list has gone because the other field opened.
  expect(screen.queryByRole('button', { name: 'First' })).toBeNull();
  fireEvent.press(button('Tennis'));
  expect(pick).toHaveBeenCalledWith('Tennis');
  expect(screen.queryByRole('button', { name: 'Judo' })).toBeNull();
});

test('select all works on what the search shows, and keeps what it hides', () => {
  function Colours() {
    const [values, setValues] = useState(['Blue']);
    return (
      <FormMultiSelect
        label="Colours"
        values={values}
        onChange={setValues}
        options={COLOURS}
        searchable
        selectAll
      />
    );
  }
  render(<Colours />);
  fireEvent.press(button('Colours'));
  fireEvent.changeText(screen.getByPlaceholderText('Search'), ' re ');
  expect(screen.queryByRole('checkbox', { name: 'Blue' })).toBeNull();

  fireEvent.press(box('Select all'));
  expect(screen.getByText('3/3')).toBeVisible();
  // The box has changed its name because both rows in sight, Red and Green, are ticked. It clears
  // these two and leaves the hidden Blue, hence 1 of 3.
  fireEvent.press(box('Clear all'));
  expect(screen.getByText('1/3')).toBeVisible();
});

test('records are chosen by id, and what the search hides stays as it is', () => {
  const change = jest.fn();
  const options = [
    { id: 1, name: 'Speed' },
    { id: 2, name: 'Strength' },
  ];
  render(
    <MultiSelectSearch label="KPIs" placeholder="Choose" options={options} values={[2]} onChange={change} />,
  );
  fireEvent.press(button('KPIs'));
  fireEvent.changeText(screen.getByLabelText('Search KPIs'), 'speed');
  fireEvent.press(box('Speed'));
  fireEvent.press(box('Select all'));
  // Twice the same result, as `values` is still [2] at the second press: id 1 is added each time,
  // and the hidden 2 stays in front.
  expect(change.mock.calls).toEqual([[[2, 1]], [[2, 1]]]);
});

test('a search finds one piece of the text, whatever its case, its accents and the blanks around it', () => {
  render(
    <SearchSelect label="Band" value="" onChange={jest.fn()} options={['Cab', 'ABBA', 'A B', 'Rémy']} />,
  );
  fireEvent.press(button('Band'));
  fireEvent.changeText(screen.getByLabelText('Search Band'), ' ab ');
  // The blanks around "ab" are dropped, but the one inside "A B" counts, so that option doesn't
  // match.
  expect(screen.queryAllByRole('button', { name: /^(Cab|ABBA|A B)$/ })).toHaveLength(2);
  fireEvent.changeText(screen.getByLabelText('Search Band'), 'remy');
  expect(button('Rémy')).toBeVisible();
  // The typed text isn't split at its blank: "b" and "a" each occur in Cab, but "b a" occurs
  // nowhere.
  fireEvent.changeText(screen.getByLabelText('Search Band'), 'b a');
  expect(screen.getByText('No matches.')).toBeVisible();
});

test('a stepper begins at the first option when it knows no better, and stops at the ends', () => {
  const change = jest.fn();
  const options = [
    { key: 'a', label: 'First' },
    { key: 'b', label: 'Second' },
  ];
  // An unknown value is treated as the first position, which is why "Next" reports "b" and
  // "Previous" is disabled.
  const { rerender } = render(<StepperSelect options={options} value="gone" onChange={change} />);
  expect(screen.getByText('Item 1 of 2')).toBeVisible();
  expect(button('Previous item')).toBeDisabled();
  fireEvent.press(button('Next item'));
  expect(change).toHaveBeenCalledWith('b');

  // With no options the count starts at 0 instead of 1, and there is nothing to step to.
  rerender(<StepperSelect options={[]} value="" onChange={change} />);
  expect(screen.getByText('Item 0 of 0')).toBeVisible();
  expect(button('Next item')).toBeDisabled();
});

test('a search that failed can be repeated, and doesn’t pass for one without results', async () => {
  const refetch = jest.fn();
  render(
    <PersonField
      label="Coach"
      value={null}
      placeholder="Choose"
      search="Omar"
      results={[]}
      noResults="Nobody"
      query={{ isFetching: false, isLoadingError: true, error: new Error(), refetch }}
      onSearchChange={jest.fn()}
      onChange={jest.fn()}
    />,
  );
  fireEvent.press(button('Coach'));
  // The results are empty because the read failed, so the text for a search without hits must stay
  // away.
  expect(screen.queryByText('Nobody')).toBeNull();
  await act(async () => fireEvent.press(button('Try again')));
  expect(refetch).toHaveBeenCalledTimes(1);
});
