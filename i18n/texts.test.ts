/*
 * Compares the Arabic and English texts as a whole, so that a missing key, plural form or variable
 * fails here and not on a screen. The sections are flattened into one table for each language, and
 * plural endings are cut off to compare keys. Each test collects the offending entries and expects
 * none, so a failure names them.
 */
import arabicSections from './ar';
import englishSections from './en';

type Texts = Record<string, string>;
const FORM = /_(zero|one|two|few|many|other)$/;

/**
 * A section listed under two names is the same object, so merging it twice changes nothing.
 */
const flat = (sections: Record<string, Texts>): Texts => Object.assign({}, ...Object.values(sections));
const english = flat(englishSections);
const arabic = flat(arabicSections);

/** Every key with the forms that it is stored in: `{ 'x.days': ['one', 'other'], 'x.title': [''] }`. */
function formsByKey(texts: Texts): Map<string, string[]> {
  const keys = new Map<string, string[]>();
  for (const name of Object.keys(texts)) {
    const form = FORM.exec(name)?.[1] ?? '';
    const key = name.replace(FORM, '');
    // Sorted, so that the forms can be compared as one text whatever their order in the file.
    keys.set(key, [...(keys.get(key) ?? []), form].sort());
  }
  return keys;
}

/**
 * Each variable once and in a fixed order, since a translation may move or repeat them: "{{name}}:
 * {{count}} of {{count}}" gives "{{count}} {{name}}".
 */
const variables = (text = '') => [...new Set(text.match(/{{\w+}}|<\w+>/g))].sort().join(' ');
const englishKeys = formsByKey(english);
const arabicKeys = formsByKey(arabic);
/**
 * One language is enough to make a key a plural: the other may do with a single text.
 */
const plurals = [...englishKeys.keys()].filter(
  (key) => `${key}_other` in english || `${key}_other` in arabic,
);

test('both languages have the same keys', () => {
  expect([...englishKeys.keys()].filter((key) => !arabicKeys.has(key))).toEqual([]);
  expect([...arabicKeys.keys()].filter((key) => !englishKeys.has(key))).toEqual([]);
});

test('no text is empty or lies in the file of another namespace', () => {
  for (const sections of [englishSections, arabicSections]) {
    const files: Record<string, Texts> = sections;
    // Compares the objects themselves, so a key passes if its first word names the very file that
    // holds it, also under a second name.
    const odd = Object.values(files).flatMap((texts) =>
      Object.entries(texts).filter(
        ([key, text]) => !text.trim() || files[key.split('.', 1)[0] ?? ''] !== texts,
      ),
    );
    expect(odd).toEqual([]);
  }
});

/** What is counted behind its number changes with it ("3 أيام", "30 يومًا"); behind a colon any number is right. */
const COUNTED = /(^|[^ ]|[^:] ){{count}} [ء-ي]{2}/;

test('every plural has the forms that its language needs', () => {
  // Only texts that put a word right behind the number need few and many; the general form stands
  // for the rest.
  const lacking = plurals.filter((key) => {
    const forms = arabicKeys.get(key) ?? [];
    const general = arabic[`${key}_other`] ?? arabic[key] ?? '';
    return COUNTED.test(general) && !(forms.includes('few') && forms.includes('many'));
  });
  expect(lacking).toEqual([]);
  // A plain key has the one form '' and joins to an empty text. A key stored both plain and in
  // forms gives ",one,other" and fails.
  for (const forms of englishKeys.values()) expect(forms.join()).toMatch(/^$|^one,other/);
});

test('both languages show the same variables', () => {
  const different = Object.entries(arabic).filter(([name, text]) => {
    const key = name.replace(FORM, '');
    // English has no few or many, so such an Arabic form is measured against the English "_other".
    const expected = variables(english[key] ?? english[`${key}_other`]);
    // "One day" and "two days" are words in Arabic, without a number.
    const worded = /_(zero|one|two)$/.test(name) && expected.replace('{{count}}', '').trim();
    // For the forms zero, one and two the number may be missing, but no other variable: "{{count}}
    // {{name}}" also allows "{{name}}".
    return variables(text) !== expected && variables(text) !== worded;
  });
  expect(different).toEqual([]);
});

test('no English is left in the Arabic', () => {
  const names = 'Maltrevo Harrowglint Whoop English';
  // Words are compared whole and with their case, which is why WEBP and WebP both stand here.
  const allowed = new Set(
    `${names} KPI QR PDF PNG JPG SVG WEBP WebP XLSX XLS CSV pdf docx doc EGP IP http https`.split(' '),
  );
  // Taken out before the search for Latin words: variables, tags, mail addresses and names of xlsx
  // files.
  const marks = /{{\w+}}|<\/?\w+>|\S+@\S+|\S+\.xlsx/g;
  const left = Object.entries(arabic).filter(([, text]) =>
    text
      .replace(marks, '')
      .match(/[A-Za-z]+/g)
      ?.some((word) => !allowed.has(word)),
  );
  expect(left).toEqual([]);
});
