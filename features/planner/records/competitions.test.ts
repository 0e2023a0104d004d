import { plannerEvent } from '@/data/calendar/events';

import { mergeCompetitionSpans } from './competitions';

describe('competitions', () => {
  const cup = {
    id: '7',
    type: 'Championship',
    name: 'Cup',
    startDate: '2026-03-10',
    endDate: '2026-03-12',
    fromHour: '09:30:00',
    toHour: '-',
    location: 'Arena',
    category: '',
    status: 'Upcoming',
    sportName: 'Judo',
  };
  const march = { from: '2026-03-12', to: '2026-03-31', allowCarryIn: true };

  test('complete the events that stand for them', () => {
    const event = plannerEvent({
      id: 'Championship_7',
      title: 'Our cup',
      date: '2026-03-10',
      location: 'Hall',
    });
    const merged = mergeCompetitionSpans([event], [cup], march);
    const found = { endDate: '2026-03-12', startTime: '09:30', endTime: '', location: 'Hall' };
    expect(merged).toEqual([{ ...event, ...found }]);
  });

  test('are carried in when they touch the range', () => {
    const carried = mergeCompetitionSpans([], [cup], march);
    expect(carried).toMatchObject([{ id: 'championship_7', type: 'Championship', sport: 'Judo' }]);
    expect(mergeCompetitionSpans([], [cup], { ...march, from: '2026-03-13' })).toEqual([]);
    expect(mergeCompetitionSpans([], [cup], { ...march, to: '2026-03-09' })).toEqual([]);
    expect(mergeCompetitionSpans([], [cup], { ...march, allowCarryIn: false })).toEqual([]);
  });
});
