/*
 * Drives the date field and the time picker through their accessible buttons and checks what they
 * hand back. Both report to one shared mock, cleared before each test so that an earlier call
 * can't satisfy a later one. Each suite has a helper that renders its component; the date one also
 * opens the calendar.
 */
import '@/i18n/testing';

import { fireEvent, render, screen } from '@testing-library/react-native';

import { DateField } from './DateField';
import { TimePickerModal } from './TimePickerModal';

const choose = jest.fn();
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  jest.useFakeTimers();
  choose.mockClear();
});

describe('a date', () => {
  const openOn = (value: string, bounds = {}) => {
    render(<DateField label="Match" value={value} onChange={choose} {...bounds} />);
    press('Open calendar for Match');
  };

  test('is found by year, month and day', () => {
    // Picking 2031 leaves the month at December, so one month on is January 2032.
    openOn('2026-12-09');
    press(/Choose a year/);
    press('Next years');
    press('2031');
    press('Next month');
    expect(screen.getByText('January 2032')).toBeOnTheScreen();
    press('2032-01-05');
    expect(choose).toHaveBeenCalledWith('2032-01-05');
    expect(screen.queryByText('January 2032')).toBeNull();
  });

  test('outside its bounds can’t be chosen, and a bound that is no date holds nothing back', () => {
    // There is no month 13, so only the lower bound applies: 3 March is refused and 31 March goes
    // through.
    openOn('2026-03-05', { minDate: '2026-03-04', maxDate: '2026-13-01' });
    press('2026-03-03');
    expect(choose).not.toHaveBeenCalled();
    press('2026-03-31');
    expect(choose).toHaveBeenCalledWith('2026-03-31');
  });

  test('before the one that it follows is a fault', () => {
    openOn('2026-03-05', { notBefore: '2026-03-06' });
    expect(screen.getByText('Choose 6 Mar 2026 or later')).toBeOnTheScreen();
    press('2026-03-04');
    expect(choose).not.toHaveBeenCalled();
  });

  test('is looked for where there are days to choose', () => {
    // With no value the calendar has to open at the bound's month, or this day would have no
    // button to press.
    openOn('', { notBefore: '2090-03-05' });
    press('2090-03-06');
    expect(choose).toHaveBeenCalledWith('2090-03-06');
  });

  test('that can’t be read can still be cleared', () => {
    openOn('31.12.2026');
    expect(screen.getByText('No date selected')).toBeOnTheScreen();
    press('Clear');
    expect(choose).toHaveBeenCalledWith('');
  });
});

describe('a time', () => {
  const openOn = (value: string, allowedTimes?: string[]) =>
    render(
      <TimePickerModal
        visible
        value={value}
        allowedTimes={allowedTimes}
        onClose={jest.fn()}
        onSelect={choose}
      />,
    );

  test('is chosen in three taps', () => {
    // 09:10 opens at 09:15 and neither tap touches the minutes, so 6 PM comes out as 18:15.
    openOn('09:10');
    press('6');
    press('PM');
    press('Done');
    expect(choose).toHaveBeenCalledWith('18:15');
  });

  test('that isn’t free can’t be handed back', () => {
    // An empty list allows no time at all, unlike one that is left out.
    openOn('09:00', []);
    press('Done');
    expect(choose).not.toHaveBeenCalled();
    press('Clear');
    expect(choose).toHaveBeenCalledWith('');
  });
});
