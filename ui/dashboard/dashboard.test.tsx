import '@/i18n/testing';

import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/ui/base/Text';

import { dashInitials } from './avatars';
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

test('initials come from the first two names', () => {
  expect(['omar hassan ali', ' Salma ', '  ', 'محمد صلاح'].map(dashInitials)).toEqual(['OH', 'S', '—', 'مص']);
});
