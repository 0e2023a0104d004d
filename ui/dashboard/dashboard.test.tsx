import '@/i18n/testing';

import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Picture } from '@/ui/base/Picture';
import { Text } from '@/ui/base/Text';

import { Avatar } from './Avatar';
import { DashboardGreeting } from './DashboardGreeting';
import { MonthNav } from './MonthNav';
import { PressableCard } from './PressableCard';
import { ViewMoreList } from './ViewMoreList';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a list shows its first five entries, and the rest without opening the card around it', () => {
  const open = jest.fn();
  render(
    <PressableCard title="Athletes" onPress={open}>
      <ViewMoreList
        items={[1, 2, 3, 4, 5, 6, 7]}
        renderItem={(item) => <Text key={item}>{`row ${item}`}</Text>}
      />
    </PressableCard>,
  );
  expect(screen.getAllByText(/^row/)).toHaveLength(5);
  press('View 2 more');
  expect(screen.getAllByText(/^row/)).toHaveLength(7);
  expect(open).not.toHaveBeenCalled();
  press('Athletes');
  expect(open).toHaveBeenCalledTimes(1);
});

test.each([
  [11, 59, 'Good morning, Layla'],
  [12, 0, 'Good afternoon, Layla'],
  [17, 0, 'Good evening, Layla'],
])('at %i:%i it says "%s"', (hours, minutes, greeting) => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5, hours, minutes) });
  render(<DashboardGreeting firstName="Layla" />);
  expect(screen.getByText(greeting)).toBeOnTheScreen();
  expect(screen.getByText('THURSDAY · 05 MARCH')).toBeOnTheScreen();
  jest.useRealTimers();
});

test('the month after December is next year’s January', () => {
  const change = jest.fn();
  render(<MonthNav month={12} year={2026} onChange={change} />);
  press('Next month');
  expect(change).toHaveBeenCalledWith(1, 2027);
});

test.each([
  ['omar hassan ali', 'OH'],
  [' Salma ', 'S'],
  ['  ', '—'],
  // Two would be joined to who knows what word.
  ['محمد صلاح', 'م'],
])('the avatar of %j shows %s', (name, letters) => {
  render(<Avatar name={name} />);
  expect(screen.getByText(letters, { includeHiddenElements: true })).toBeOnTheScreen();
});

test('the initials stand until the photo is there, and come back for one that fails', () => {
  const initials = () => screen.queryByText('OH', { includeHiddenElements: true });
  const photo = () => screen.UNSAFE_getByType(Picture);
  const { rerender } = render(<Avatar initials="OH" uri="http://club.test/1" />);
  expect(initials()).toBeOnTheScreen();
  act(() => photo().props.onLoad());
  expect(initials()).toBeNull();
  rerender(<Avatar initials="OH" uri="http://club.test/2" />);
  act(() => photo().props.onError());
  expect(initials()).toBeOnTheScreen();
  expect(screen.UNSAFE_queryByType(Picture)).toBeNull();
});
