import { act } from '@testing-library/react-native';

import { startClub } from '@/club-server/testing';
import { renderInApp, testInClub } from '@/data/shared/testing';

import { firstOf, useNamesakeFacts } from './namesakes';

const { club } = testInClub(startClub);

const REGISTER = '/stakeholders_dashboard/personas-list/';
const asked = () => club().requests.filter(({ path }) => path === REGISTER).length;

const named = (name: string, ...ids: number[]) => ids.map((id) => ({ id: String(id), name }));
const OMAR = named('Omar Khalil', 872, 1635);
const MALEK = named('Malek Rizk', 553, 1400, 1413);

const show = (people: ReturnType<typeof named>) =>
  renderInApp(() => useNamesakeFacts(people, people, 'Player')).result;
const holds = (text: string): unknown => expect.stringContaining(text);
const rest = () => act(() => new Promise((resolve) => setTimeout(resolve, 700)));

test('namesakes bear what tells them apart, and nobody else is asked for', async () => {
  const before = asked();
  const people = [...named('Mohamed Osman', 1069, 503), ...named('Karim Mansour', 5, 5)];
  const shown = show(people);
  expect(shown.current).toEqual(people);
  await rest();
  expect(shown.current).toMatchObject([
    { detail: holds('Football') },
    { detail: holds('Taekwondo') },
    {},
    {},
  ]);
  expect(shown.current.slice(2)).toEqual(people.slice(2));
  expect(asked() - before).toBe(1);
});

test('whoever has one of the first names is offered, however many they are', () => {
  const people = named('Omar Khalil', ...Array.from({ length: 50 }, (_, index) => index + 1));
  expect(firstOf([...people, ...MALEK])).toEqual(people);
});

test('ids of another kind say nothing of anybody', async () => {
  const before = asked();
  const people = named('Omar Khalil', 872, 5);
  const shown = show(people);
  await rest();
  expect(asked() - before).toBe(1);
  expect(shown.current).toEqual(people);
});

test('names are asked for in the order of those shown, and one that came to nothing says nothing of the next', async () => {
  const before = club().requests.length;
  club().twist(`GET ${REGISTER}`, { status: 429, times: 1 });
  const people = [...OMAR, ...MALEK];
  const shown = renderInApp(() => useNamesakeFacts(people, [...MALEK, ...OMAR], 'Player')).result;
  await rest();
  const searches = club()
    .requests.slice(before)
    .map(({ query }) => query.search);
  expect(searches).toEqual(['Malek Rizk', 'Omar Khalil']);
  expect(shown.current.map((person) => 'detail' in person)).toEqual([true, true, false, false, false]);
});

test('a register that refuses isn’t asked again', async () => {
  const before = asked();
  const reopen = club().twist(`GET ${REGISTER}`, { status: 403 });
  const people = [...OMAR, ...MALEK];
  const shown = show(people);
  await rest();
  show(named('Tala Barakat', 1266, 1472));
  await rest();
  expect(asked() - before).toBe(1);
  expect(shown.current).toEqual(people);
  reopen();
});
