import { createLookup } from './translate';

const lookup = (language: string, texts: Record<string, string>) =>
  createLookup(language, { x: texts }, { clubShort: 'BRVM' });

test('each count finds its Arabic form', () => {
  const categories = ['zero', 'one', 'two', 'few', 'many', 'other'];
  const forms = lookup('ar', Object.fromEntries(categories.map((name) => [`x.day_${name}`, name])));
  const counts = [0, 1, 2, 3, 10, 11, 99, 100, 102, 103, 111];
  expect(counts.map((count) => forms('x.day', { count }))).toEqual([
    'zero',
    'one',
    'two',
    'few',
    'few',
    'many',
    'many',
    'other',
    'other',
    'few',
    'many',
  ]);
});

test('a form that is missing falls back to the other one, then to the bare key', () => {
  const texts = lookup('ar', {
    'x.left_one': 'واحد',
    'x.left_other': 'بقي {{count}}',
    'x.all': 'الكل: {{count}}',
  });
  expect([0, 1, 2].map((count) => texts('x.left', { count }))).toEqual(['بقي 0', 'واحد', 'بقي 2']);
  expect(texts('x.all', { count: 2 })).toBe('الكل: 2');
  expect(texts('x.none', { count: 2 })).toBeUndefined();
});

test('English may word nothing apart', () => {
  const texts = lookup('en', {
    'x.free_zero': 'Nothing',
    'x.free_one': '{{count}} hour',
    'x.free_other': '{{count}} hours',
  });
  expect([0, 1, 11].map((count) => texts('x.free', { count }))).toEqual(['Nothing', '1 hour', '11 hours']);
});

test('values go in as they are, and the club is known', () => {
  const texts = lookup('en', { 'x.hi': '{{clubShort}}: {{name}}, {{count}}{{gone}}.' });
  expect(texts('x.hi', { name: '<b> $& {{name}}', count: 0 })).toBe('BRVM: <b> $& {{name}}, 0.');
});

test('a number is plain, its fraction short, and a minus stays before it', () => {
  const texts = lookup('ar', { 'x.of': '{{shown}} من {{total}}، {{share}}' });
  expect(texts('x.of', { shown: -1, total: 2146, share: 0.1 + 0.2 })).toBe('\u2068-1\u2069 من 2146، 0.3');
});

test('a name or number of the other direction leaves the words around it in their places', () => {
  const kept = (text: string) => `\u2068${text}\u2069`;
  const arabic = lookup('ar', { 'x.call': 'اتصل بـ {{who}}' });
  expect(arabic('x.call', { who: '+20 100 123' })).toBe(`اتصل بـ ${kept('+20 100 123')}`);
  expect(arabic('x.call', { who: 'سارة' })).toBe('اتصل بـ سارة');
  // The sides of a match stay where its card has them.
  expect(arabic('x.call', { who: 'U18 ضد Old Town' })).toBe('اتصل بـ \u2067U18 ضد Old Town\u2069');
  const english = lookup('en', { 'x.of': '{{who}} · {{count}}' });
  expect(english('x.of', { who: 'سارة', count: 3 })).toBe(`${kept('سارة')} · 3`);
});
