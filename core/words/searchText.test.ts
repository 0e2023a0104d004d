import { comparable } from './searchText';

test.each([
  ['انس', 'أنس'],
  ['ادم', 'آدم'],
  ['ليلي', 'لَيْلَى'],
  ['فاطمه', 'فاطمة'],
  ['مومن', 'مؤمن'],
  ['وفا', 'وفاء'],
  ['jose', 'José'],
  ['U١٤', 'U14'],
  ['عبدالرحمن', 'عبد الرحمن'],
  ['ali elsayed', 'Ali El-Sayed'],
  ['عمر ابوالعز', 'عمر أبو العز'],
  ['abdelrahman', 'Abd El Rahman'],
])('whoever types %j finds %j', (typed, name) => expect(comparable(name)).toBe(comparable(typed)));

test.each(['Abd Rahman', 'Abdrahman', 'Jamal Al-Harbi', 'Abu Al Hassan', 'محمد عبد الله'])(
  '%s is found with each letter that is typed',
  (name) => {
    const typed = [...name].map((_letter, place) => name.slice(0, place + 1));
    for (const text of typed) {
      expect(comparable(name)).toContain(comparable(text).trim());
      expect(comparable(name)).toContain(comparable(text.trim()));
    }
  },
);

test('other words stay apart', () => {
  expect(comparable('Samir Ahmed')).not.toContain(comparable('Samira'));
  expect(comparable('Jamal Ahmed')).not.toContain(comparable('Jamala'));
});
