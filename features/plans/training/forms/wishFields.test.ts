import { toAiPlanContent } from '../records/requests';
import { toWish, wishOf } from './wishFields';

const plan = {
  team_id: 4,
  duration_weeks: 2,
  duration_days: 3,
  session_duration_minutes: 60,
  plan_type: { id: 1, name: 'Strength' },
  focus_areas: [
    { id: 2, name: 'Speed' },
    { id: 3, name: 'Given up' },
  ],
};
const speed = { id: '3', name: 'Speed' };
const strength = { id: '9', name: 'Strength' };

test('a returned plan finds its type and areas by their names, whatever their numbers mean by now', () => {
  const wish = wishOf(toAiPlanContent(plan));
  const catalogue = { planTypes: [{ id: '1', name: 'Endurance' }, strength], focusAreas: [speed] };
  expect(toWish(wish, catalogue)).toMatchObject({ planType: strength, focusAreas: [speed] });
  expect(toWish({ ...wish, planTypeId: '1' }, catalogue)?.planType.name).toBe('Endurance');
  // Another type has to be chosen.
  expect(toWish(wish, { ...catalogue, planTypes: [{ id: '1', name: 'Endurance' }] })).toBeNull();
});
