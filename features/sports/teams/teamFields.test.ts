import { toTeamDetail } from '@/data/teams/records';

import { agesFit, classificationsOf, fieldsOf, isComplete, toTeamInput, withNamed } from './teamFields';

const stored = toTeamDetail('7', {
  name: 'Falcons',
  sport: { id: 2, name: 'Volleyball' },
  branch: { id: 9, name: 'Old Hall' },
  classification: { id: 31, name: 'Youth' },
  coaches: [
    { id: 5, name: 'Omar' },
    { id: 8, name: 'Hana' },
  ],
  gender: 'F',
  attend_per: 'DAY',
  from_age: '12',
  to_age: 14,
  kpis: [{ id: 3, name: 'Serve' }],
});

test('an untouched team is written as it was', () => {
  expect(toTeamInput(fieldsOf(stored))).toEqual({
    name: 'Falcons',
    sportId: '2',
    branchId: '9',
    classificationId: '31',
    gender: 'Girls',
    attendancePer: 'Day',
    fromAge: '12',
    toAge: '14',
    trainingLocation: '',
    kpiIds: ['3'],
    image: null,
  });
});

const complete = (changes: object, needsKpis = true) => {
  const start = fieldsOf(stored);
  return isComplete({ isNew: false, start, values: { ...start, ...changes } }, needsKpis);
};

test.each([
  [{}, true],
  [{ name: '  ' }, false],
  [{ fromAge: '14' }, false],
  [{ toAge: '14 years' }, false],
  [{ branchId: '' }, false],
  [{ kpiIds: [] }, false],
])('complete with %j: %p', (changes, expected) => {
  expect(complete(changes)).toBe(expected);
});

test('a sport without KPIs doesn’t lock its teams', () => {
  expect(complete({ kpiIds: [] }, false)).toBe(true);
});

test.each([
  ['10', '12', true],
  ['12', '12', false],
  [' 9 ', '10', true],
  ['', '12', false],
])('ages %p to %p', (from, to, fit) => expect(agesFit(from, to)).toBe(fit));

test('a sport and a branch that are told by their names are found', () => {
  const named = fieldsOf(toTeamDetail('7', { sport: 'Volleyball', branch: 'Old Hall' }));
  const [sports, branches] = [[{ id: '2', name: 'Volleyball' }], [{ id: '9', name: 'Old Hall' }]];
  expect(withNamed(named, sports, branches)).toMatchObject({ sportId: '2', branchId: '9' });
});

test('a classification keeps the id that the club gave it', () => {
  expect(classificationsOf(stored)).toContainEqual({ id: '31', name: 'Youth' });
  const { classificationId } = fieldsOf({ ...stored, classificationId: '', classification: 'Amateur' });
  expect(classificationId).toBe('4');
});
