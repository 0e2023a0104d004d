/*
 * Renders the select fields, alone or inside a form, and works them as a user does: open one by
 * its button's name, search, tick, then read the screen or the calls of a mock. Where the props
 * stay fixed, a press only reports a change and the next one starts from the same values; tests
 * that need a choice to carry over hold it in state. Queries come as plain result objects or, for
 * failing and loading, from a real query client whose read function is a mock. Two sets of props
 * are shared between tests, together with the calls that their mocks have counted.
 */
import '@/i18n/testing';

import { notifyManager, QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { useState } from 'react';

import type { FilterOption } from '@/ui/module/FilterPicker';
import { FilterPicker } from '@/ui/module/FilterPicker';
import type { QueryState } from '@/ui/state/QueryBoundary';

import { FormFields } from '../FormFields';
import { ChoiceSelect } from './ChoiceSelect';
import { FormMultiSelect } from './FormMultiSelect';
import { FormSelect } from './FormSelect';
import { MultiSelectSearch } from './MultiSelectSearch';
import { PersonField } from './PersonField';
import { RecordsSelect } from './RecordsSelect';
import { SearchSelect } from './SearchSelect';
import { StepperSelect } from './StepperSelect';

// Otherwise a query tells its news only after the `act` that it belongs to.
notifyManager.setScheduler(queueMicrotask);

const button = (name: string) => screen.getByRole('button', { name });
const box = (name: string) => screen.getByRole('checkbox', { name });
const COLOURS = ['Red', 'Green', 'Blue'];
/**
 * Each name is its own id, so chosen values and reported calls can be compared as plain words.
 */
const named = (names: string[]) => names.map((name) => ({ id: name, name }));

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
  // Nothing has closed the stepper's list by hand: opening the other field did.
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
  // Trimmed, "re" is found in Red and Green but not in Blue, which is chosen and now hidden.
  fireEvent.changeText(screen.getByPlaceholderText('Search'), ' re ');
  expect(screen.queryByRole('checkbox', { name: 'Blue' })).toBeNull();

  // Adds Red and Green to the hidden Blue, which makes 3 of 3. With all visible rows ticked the
  // same box reads "Clear all", and takes away just those two, so Blue is left as 1 of 3.
  fireEvent.press(box('Select all'));
  expect(screen.getByText('3/3')).toBeVisible();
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
  // The values stay [2], since the mock hands nothing back. Both presses therefore start from
  // there and add 1 behind the hidden 2; a second press working on [2, 1] would have reported
  // something else.
  expect(change.mock.calls).toEqual([[[2, 1]], [[2, 1]]]);
});

/**
 * Data that is defined, though empty, and no placeholder is what `useGone` takes for a finished
 * read. Without a `nextPage` it also counts as the whole list.
 */
const READ: QueryState = { isLoading: false, isError: false, data: [] };

test.each([
  ['read', READ, ['Speed', 'Old', '—']],
  ['coming', { ...READ, isLoading: true, data: undefined }, []],
  ['read for another sport', { ...READ, isPlaceholderData: true }, []],
  ['not to be read', { ...READ, data: undefined, isError: true }, ['Speed']],
])(
  'what a record holds and nobody offers is there to be taken away once the options are %s',
  (_, query, rows) => {
    const change = jest.fn();
    // With `edits` the form stands for a stored record, so `useGone` lists the choices that have
    // left the options and doesn't drop them. Of the three values, "7" has a stored name, "Speed"
    // is offered, and "8" has neither, so its row shows a dash.
    render(
      <FormFields held={false} edits={{}} onUnfit={jest.fn()}>
        <MultiSelectSearch
          label="KPIs"
          placeholder="Choose"
          options={named(['Speed'])}
          query={query}
          values={['7', 'Speed', '8']}
          stored={[{ id: '7', name: 'Old' }]}
          onChange={change}
        />
      </FormFields>,
    );
    fireEvent.press(button('KPIs'));
    // The first checkbox is the one that selects all, so it is left out. While options load, or
    // belong to another sport, there are no rows; after a failed read the known option stays, but
    // nothing is declared gone.
    expect(
      screen
        .queryAllByRole('checkbox')
        .slice(1)
        .map((row) => row.props.accessibilityLabel),
    ).toEqual(rows);
    // Opening the list of a stored record must not change it, whatever state the query is in.
    expect(change).not.toHaveBeenCalled();
    // Only the finished read lists choices that are gone, and the rest of the test needs one.
    if (rows.length < 2) return;
    fireEvent.press(box('Old'));
    fireEvent.changeText(screen.getByLabelText('Search KPIs'), 'speed');
    // Rows of gone choices obey the search like the offered ones.
    expect(screen.queryByLabelText('Old')).toBeNull();
    expect(change.mock.calls).toEqual([[['Speed', '8']]]);
  },
);

test('what nobody offers any more can be ticked again until its list closes', () => {
  // The list finishes closing on a timer, which the test lets run at the moment it chooses.
  jest.useFakeTimers();
  const edits = {};
  function Roles() {
    const [chosen, setChosen] = useState(['Gone', 'Coach']);
    return (
      <FormFields held={false} edits={edits} onUnfit={jest.fn()}>
        <RecordsSelect
          long
          label="Roles"
          placeholder="Choose"
          records={named(['Coach', 'Doctor'])}
          chosen={chosen}
          onChange={(roles) => setChosen(roles.map(({ id }) => id))}
        />
      </FormFields>
    );
  }
  render(<Roles />);
  const field = button('Roles');
  fireEvent.press(field);
  // "Clear all" empties the choice, yet "Gone" keeps its row because `useGone` remembers it while
  // the list is open. The last press can therefore tick all three again.
  for (const name of ['Select all', 'Clear all', 'Select all']) fireEvent.press(box(name));
  expect(screen.getByText('3/3')).toBeVisible();
  fireEvent.press(box('—'));
  expect(box('—')).not.toBeChecked();

  fireEvent.press(field);
  // Once the list no longer shows, `useGone` forgets its remembered rows. "Gone" was unticked
  // before, so just Coach and Doctor are there at the next opening.
  act(() => jest.runOnlyPendingTimers());
  fireEvent.press(field);
  expect(screen.getByText('2/2')).toBeVisible();
  jest.useRealTimers();
});

test('a new record goes without what isn’t offered any more, and a filter keeps it', () => {
  const change = jest.fn();
  const roles = (query = READ) => (
    <RecordsSelect
      label="Roles"
      placeholder="Choose"
      records={named(['Coach', 'Doctor'])}
      query={query}
      chosen={['Doctor', 'Gone', 'Coach']}
      onChange={(chosen) => change(chosen.map(({ id }) => id))}
    />
  );
  const inForm = (query?: QueryState) => (
    <FormFields held={false} onUnfit={jest.fn()}>
      {roles(query)}
    </FormFields>
  );
  const { rerender } = render(roles());
  // It may be on the next page of the list.
  rerender(inForm({ ...READ, data: { items: [], nextPage: 2 } }));
  // Covers both renders so far: outside a form nothing is dropped, and in a new record's form a
  // further page keeps "Gone" from being judged missing.
  expect(change).not.toHaveBeenCalled();
  // Without an argument the query falls back to `READ`, which has no next page. Now "Gone" is
  // dropped, and the rest keeps the order in which it was chosen, not that of the records.
  rerender(inForm());
  expect(change.mock.calls).toEqual([[['Doctor', 'Coach']]]);
});

test('a search finds one piece of the text, whatever its case, its accents and the blanks around it', () => {
  render(
    <SearchSelect label="Band" value="" onChange={jest.fn()} options={['Cab', 'ABBA', 'A B', 'Rémy']} />,
  );
  fireEvent.press(button('Band'));
  fireEvent.changeText(screen.getByLabelText('Search Band'), ' ab ');
  // "ab" is in Cab and ABBA; "A B" has a blank between its letters and stays out.
  expect(screen.queryAllByRole('button', { name: /^(Cab|ABBA|A B)$/ })).toHaveLength(2);
  fireEvent.changeText(screen.getByLabelText('Search Band'), 'remy');
  expect(button('Rémy')).toBeVisible();
  // Taken as two words this would match Cab, ABBA and "A B". As one piece, blank included, it is
  // in none of them.
  fireEvent.changeText(screen.getByLabelText('Search Band'), 'b a');
  expect(screen.getByText('No matches.')).toBeVisible();
});

test('a stepper begins at the first option when it knows no better, and stops at the ends', () => {
  const change = jest.fn();
  const options = [
    { key: 'a', label: 'First' },
    { key: 'b', label: 'Second' },
  ];
  // No option has the key "gone", so the stepper counts from the first: there is nothing before
  // it, and the next is "b".
  const { rerender } = render(<StepperSelect options={options} value="gone" onChange={change} />);
  expect(screen.getByText('Item 1 of 2')).toBeVisible();
  expect(button('Previous item')).toBeDisabled();
  fireEvent.press(button('Next item'));
  expect(change).toHaveBeenCalledWith('b');

  rerender(<StepperSelect options={[]} value="" onChange={change} />);
  expect(screen.getByText('Item 0 of 0')).toBeVisible();
  expect(button('Next item')).toBeDisabled();
});

const field = { label: 'Coach', placeholder: 'Choose', onChange: jest.fn() };
const search = { search: 'Omar', onSearchChange: jest.fn(), noResults: 'Nobody' };

// Each row gives the name of the button that opens the field, and a function that builds the field
// from a query and the names read so far. The filter's button also names its current choice, hence
// the longer text.
test.each<[string, (query: QueryState, names: string[]) => ReactElement]>([
  ['Coach', (query, names) => <FormSelect {...field} value={null} options={names} query={query} />],
  ['Coach', (query, names) => <FormMultiSelect {...field} values={[]} options={names} query={query} />],
  ['Coach', (query, names) => <SearchSelect {...field} value="" options={names} query={query} />],
  [
    'Coach',
    (query, names) => <MultiSelectSearch {...field} values={[]} options={named(names)} query={query} />,
  ],
  [
    'Coach',
    (query, names) => (
      <PersonField {...field} {...search} value={null} results={named(names)} query={query} />
    ),
  ],
  [
    'Coach: Everybody',
    (query, names) => (
      <FilterPicker
        {...field}
        allLabel="Everybody"
        value={null}
        options={names.map((name) => ({ id: name, label: name }))}
        query={query}
      />
    ),
  ],
])('options that are coming or couldn’t be read don’t pass for none %#', async (name, select) => {
  const read = jest.fn<Promise<string[]>, []>().mockRejectedValue(new Error('No way'));
  function Owner() {
    // Without retries the first rejection already counts as the failure, and an infinite `gcTime`
    // starts no clean-up timer that could outlast the test.
    const query = useQuery({ queryKey: ['coaches'], queryFn: read, retry: false, gcTime: Infinity });
    return select(query, query.data ?? []);
  }
  render(
    <QueryClientProvider client={new QueryClient()}>
      <Owner />
    </QueryClientProvider>,
  );
  // The panel is closed while the read fails, and must know of it all the same.
  await act(async () => {});
  // The filter, whose button has another name, isn't asked for this text on its closed field.
  if (name === field.label) expect(screen.getByText('Couldn’t load this')).toBeVisible();
  fireEvent.press(button(name));
  expect(screen.getByText('No way')).toBeVisible();

  // The promise hands out its `resolve` at once, so the read stays pending until the test calls
  // `answer`.
  let answer = (_names: string[]) => {};
  read.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await act(async () => void fireEvent.press(button('Try again')));
  expect(screen.getByText(/Loading…|Searching…/)).toBeVisible();
  // Rules out the texts for an empty list or an empty search, and also "No way", the old error,
  // which has to go while the new read runs.
  expect(screen.queryByText(/^No|^Type/)).toBeNull();

  await act(async () => answer(['Omar']));
  expect(screen.getByLabelText('Omar')).toBeVisible();
});

test('a field that keeps its choice without a list says why a form has to wait', () => {
  const query = { isLoading: false, isError: true, error: new Error('No way') };
  render(<ChoiceSelect {...field} value="7" choices={[]} query={query} />);
  // The value "7" has no choice to take a name from, so a dash stands for it.
  expect(screen.getByText('—')).toBeVisible();
  expect(screen.getByText('Couldn’t load this')).toBeVisible();
});

test('a filter whose choice has left the list shows that it still filters', () => {
  const picker = (options: FilterOption<number>[]) => (
    <FilterPicker label="Team" allLabel="All teams" value={7} options={options} onChange={jest.fn()} />
  );
  const { rerender } = render(picker([{ id: 7, label: 'Falcons' }]));
  rerender(picker([{ id: 8, label: 'Hawks' }]));
  // The option with id 7 is gone from the props; its label can only come from the earlier render.
  expect(button('Team: Falcons')).toBeVisible();
});

test.each([
  ['a record', <ChoiceSelect key="record" {...field} value="Omar" choices={named(['Omar', 'Ali'])} />],
  [
    'a person',
    <PersonField
      key="person"
      {...field}
      {...search}
      value={{ id: 'Omar', name: 'Omar' }}
      results={named(['Omar', 'Ali'])}
      query={{ isLoading: false, isError: false }}
    />,
  ],
])('choosing %s once more changes nothing, since what belongs to it would begin anew', (_, select) => {
  // The mock is shared by all tests that spread `field`, so calls from before would count here.
  field.onChange.mockClear();
  render(select);
  fireEvent.press(button('Coach'));
  fireEvent.press(screen.getByLabelText('Omar'));
  // The pick still closes the list, though it reports nothing.
  expect(screen.queryByLabelText('Ali')).toBeNull();
  expect(field.onChange).not.toHaveBeenCalled();
});
