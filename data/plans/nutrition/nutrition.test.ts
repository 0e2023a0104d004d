/*
 * Checks how server rows become nutrition plans, and how the calls read, make and scan. The
 * mapping tests hand rows straight to the mapper; the others run against the club server that
 * testInClub is given, record the requests with sentBy, and read the plan again to see what was
 * kept. Player "5" serves in all tests that write.
 */
import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';
import '@/i18n/testing';
import { keepFile } from '@/platform/browserFiles';

import {
  generateNutritionPlan,
  getNutritionPlans,
  getNutritionPlanTypes,
  getPlayerNutritionPlan,
  scanMealPhoto,
} from './calls';
import type { NutritionPlanInput } from './calls';
import { toNutritionPlan } from './records';

// The browser's way to read a file works here too; the phone's needs a phone.
jest.mock('@/platform/localFile', () => jest.requireActual('@/platform/localFile.web'));
// A fixed text takes the place of object URLs, so the tests don't depend on the environment being
// able to make them.
URL.createObjectURL = () => 'blob:plate';

const { sentBy } = testInClub(startClub);

// Each case has a row and the part of the plan it must yield. A nested player wins over player_id,
// so the id is 3 and not 9. The text "30" in period gives null, because words are taken from
// period_label only. A target of 0 stays 0 and doesn't turn into null.
test.each([
  ['a player of its own', { player: { player_id: 3 }, player_id: 9 }, { playerId: '3', playerName: '—' }],
  ['only the player’s id', { player: 7, player_name: 'Omar' }, { playerId: '7', playerName: 'Omar' }],
  [
    'an empty name before others',
    { player: { name: '', first_name: 'Omar', sports: [{ name: 'Judo' }, 'Tennis'] } },
    { playerName: 'Omar', sports: ['Judo', 'Tennis'] },
  ],
  ['a period in words', { period: 30, period_label: '4 weeks' }, { period: '4 weeks' }],
  ['a period that is a text', { period: '30' }, { period: null }],
  ['a target of nothing', { target_weight: 0, creation_date: '2026-03-01 10:00' }, { targetWeight: 0 }],
])('a plan with %s', (_what, row, plan) => {
  expect(toNutritionPlan(row, 0)).toMatchObject(plan);
});

test('calories may be numbers or texts, and a photo’s reading brings what it wants', () => {
  // The keys without a field of their own are protein_grams, found and sure. The last, and the
  // empty entry in found, must leave no trace.
  const scan_meal = { meal_name: 'Rice', calories: 300, protein_grams: 4, found: ['rice', ''], sure: true };
  const meals = [{ calories_intake: 250, items: ['Rice', 2, null], scan_meal }, { scan_meal: {} }];
  const plan = { days: [{ date: '2026-03-04T00:00', total_calories_intake: 1900, meals }] };
  // toMatchObject ignores further properties but compares the length of arrays, so a third extra
  // made from "sure" would fail here.
  expect(toNutritionPlan({ plan }, 0).detail.days[0]).toMatchObject({
    date: '2026-03-04',
    totalCalories: '1900',
    meals: [
      {
        calories: '250',
        items: ['Rice', '2'],
        scan: {
          calories: '300',
          extras: [
            { label: 'PROTEIN GRAMS', value: '4' },
            { label: 'FOUND', value: 'rice' },
          ],
        },
      },
      { scan: null },
    ],
  });
});

/**
 * Chosen to try the cleaning: a goal with spaces around it, a period of "0", and blank texts where
 * numbers are expected.
 */
const input: NutritionPlanInput = {
  playerId: '5',
  planType: 'Muscle gain',
  goal: ' Stronger ',
  activityLevel: 'High',
  bmr: '1850',
  dailyWaterIntake: '3',
  sport: '',
  mealsPerDay: '4',
  period: '0',
  currentWeight: '82.5',
  targetWeight: '',
  currentHeight: ' ',
  caloricState: '',
  language: 'arabic',
};

test('a new plan takes the place of the old one', async () => {
  // Read before the new plan is made, to have an id and a total to compare with.
  const [before, { total }] = [await getPlayerNutritionPlan('5'), await getNutritionPlans()];
  expect(await sentBy(() => generateNutritionPlan(input, 'en'))).toEqual([
    [
      'POST /core/generate/nutrition-plan/',
      {
        player_id: 5,
        plan_type: 'Muscle gain',
        daily_water_intake: '3',
        activity_level: 'High',
        BMR: '1850',
        sport: '',
        goal: 'Stronger',
        number_of_meals_per_day: 4,
        language: 'arabic',
        current_weight: 82.5,
      },
    ],
  ]);
  expect(await getPlayerNutritionPlan('5')).toMatchObject({ playerId: '5', currentWeight: 82.5 });
  // Another id with the same total below shows that the plan was replaced: an added one would
  // raise the total, an edited one would keep its id.
  expect((await getPlayerNutritionPlan('5'))?.id).not.toBe(before?.id);
  expect((await getNutritionPlans()).total).toBe(total);
});

test('without a player’s number nothing is sent', async () => {
  // "p-5" isn't a number, so playerNumber throws inside the async call, which rejects. The
  // expectation sits within sentBy so that the requests made meanwhile are recorded.
  const refused = sentBy(() =>
    expect(generateNutritionPlan({ ...input, playerId: 'p-5' }, 'en')).rejects.toThrow(),
  );
  expect(await refused).toEqual([]);
});

test('a photographed meal belongs to its place in the plan', async () => {
  const image = { uri: keepFile(new File(['…'], 'plate.png', { type: 'image/png' })), name: 'plate.png' };
  // The date must be a day in this player's plan with at least three meals, since the scan is
  // looked for there at index 2.
  const meal = { playerId: '5', date: '2026-03-11', mealIndex: 2, mealChoices: ' rice, salad ', image };
  const [request] = await sentBy(() => scanMealPhoto(meal));
  // The numbers are texts here, unlike in the JSON of a new plan, because they travel as form
  // fields.
  expect(request?.[1]).toMatchObject({ player_id: '5', meal_index: '2', meal_choices: 'rice, salad' });
  const today = (await getPlayerNutritionPlan('5'))?.detail.days.find(({ date }) => date === meal.date);
  expect(today?.meals[2]?.scan?.name).toBe('Rice & Salad');
});

test('the kinds of plans are named in the app’s language', async () => {
  // Both reads look at index 1, so the types must come in the same order whatever the language.
  expect((await getNutritionPlanTypes('ar'))[1]?.name).toBe('بناء العضلات');
  expect((await getNutritionPlanTypes('en'))[1]?.name).toBe('Muscle gain');
});
