/*
 * Writes and reads .xlsx workbooks, which are zip archives of XML parts. Writing puts all cells as
 * inline texts into one sheet and hands the parts to zip. Reading goes through unzip and also
 * copes with what other programs write: shared texts, plain values and left-out cells. The XML is
 * searched with patterns, not parsed.
 */
import { unzip, zip } from './zip';

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
const escape = (text: string) => text.replace(/[&<>"]/g, (sign) => escapes[sign] ?? sign);
/**
 * Undoes the list from its end, so that &amp; comes last. Otherwise "&amp;lt;" would first become
 * "&lt;" and then "<", though the text was "&lt;".
 */
const plain = (text: string) =>
  Object.entries(escapes).reduceRight((result, [sign, written]) => result.replaceAll(written, sign), text);

const head = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>';
const office = 'http://schemas.openxmlformats.org';
const relation = (id: number, type: string, target: string) =>
  `<Relationship Id="rId${id}" Type="${office}/officeDocument/2006/relationships/${type}" Target="${target}"/>`;
const relations = (...rows: string[]) =>
  `${head}<Relationships xmlns="${office}/package/2006/relationships">${rows.join('')}</Relationships>`;
const part = (name: string, type: string) =>
  `<Override PartName="/${name}" ContentType="application/vnd.openxmlformats-officedocument.spreadsheetml.${type}+xml"/>`;

/** An .xlsx file with one sheet. */
export function spreadsheet(title: string, rows: string[][]): Buffer {
  // Inline strings keep a cell as text, so "007" doesn't lose its zeros. The cells name no place;
  // their order gives the column.
  const cells = rows.map(
    (row) =>
      `<row>${row.map((cell) => `<c t="inlineStr"><is><t>${escape(cell)}</t></is></c>`).join('')}</row>`,
  );
  const main = `xmlns="${office}/spreadsheetml/2006/main"`;
  // A reader follows the relations from the package to the workbook and on to the sheet, so names
  // and rId1 must agree across the parts. Excel allows 31 characters in a sheet name; the title is
  // cut before escaping, so that no escape is cut in half.
  return zip({
    '[Content_Types].xml': `${head}<Types xmlns="${office}/package/2006/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/>${part('xl/workbook.xml', 'sheet.main')}${part('xl/worksheets/sheet1.xml', 'worksheet')}</Types>`,
    '_rels/.rels': relations(relation(1, 'officeDocument', 'xl/workbook.xml')),
    'xl/workbook.xml': `${head}<workbook ${main} xmlns:r="${office}/officeDocument/2006/relationships"><sheets><sheet name="${escape(title.slice(0, 31))}" sheetId="1" r:id="rId1"/></sheets></workbook>`,
    'xl/_rels/workbook.xml.rels': relations(relation(1, 'worksheet', 'worksheets/sheet1.xml')),
    'xl/worksheets/sheet1.xml': `${head}<worksheet ${main}><sheetData>${cells.join('')}</sheetData></worksheet>`,
  });
}

/**
 * A text with mixed formatting is spread over several <t> elements, which are joined here.
 */
const textsOf = (xml: string) =>
  plain([...xml.matchAll(/<t(?:\s[^>]*)?>([^<]*)<\/t>/g)].map(([, text]) => text).join(''));

/**
 * Letters count from A = 1 in base 26: "AB12" gives 1 * 26 + 2 = 28, less 1 is index 27.
 */
const columnOf = (cell: string) =>
  [...(/^[A-Z]+/.exec(cell)?.[0] ?? '')].reduce(
    (column, letter) => column * 26 + letter.charCodeAt(0) - 64,
    0,
  ) - 1;

/** The cells of a .csv file, which has a row on each line. */
export const readCsv = (file: Buffer): string[][] =>
  file
    .toString()
    .split(/\r?\n/)
    .map((line) =>
      [...`,${line}`.matchAll(/,(?:"((?:[^"]|"")*)"|([^,]*))/g)].map(
        ([, quoted, bare = '']) => quoted?.replaceAll('""', '"') ?? bare,
      ),
    );

/** The cells of the first sheet as texts. */
export function readSpreadsheet(file: Buffer): string[][] {
  const files = unzip(file);
  const shared = [...(files.get('xl/sharedStrings.xml') ?? '').matchAll(/<si>.*?<\/si>/gs)].map(([xml]) =>
    textsOf(xml),
  );
  const sheet = files.get('xl/worksheets/sheet1.xml');
  if (!sheet) throw new Error('This workbook has no first sheet.');
  return [...sheet.matchAll(/<row[^>]*>(.*?)<\/row>/gs)].map(([, row = '']) => {
    const cells: string[] = [];
    for (const [, attributes = '', content = ''] of row.matchAll(/<c([^>]*?)(?:\/>|>(.*?)<\/c>)/gs)) {
      const place = /\br="([A-Z]+\d+)"/.exec(attributes)?.[1];
      const value = /<v>([^<]*)<\/v>/.exec(content)?.[1] ?? '';
      // With t="s" the value is an index into the shared texts. A "0" is a text that isn't empty,
      // so a zero is kept.
      const read = attributes.includes('t="s"')
        ? shared[Number(value)]
        : value
          ? plain(value)
          : textsOf(content);
      // Files may leave out empty cells: A1 and C1 fill indexes 0 and 2.
      cells[place ? columnOf(place) : cells.length] = read ?? '';
    }
    // Array.from visits the gaps too, which map would skip, and turns them into empty texts.
    return Array.from(cells, (cell) => cell ?? '');
  });
}
