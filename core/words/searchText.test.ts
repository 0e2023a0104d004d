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
])('whoever types %j finds %j', (typed, name) => expect(comparable(name)).toBe(comparable(typed)));
