/**
 * Splits lines into pages and builds a PDF as one string: numbered objects, then a table of where
 * each begins, then the trailer. Objects 1 to 3 are catalog, page list and font; the first page
 * takes 4 and its text 5, the second 6 and 7, so the order of the list must match these numbers.
 */
const linesPerPage = 56;

/** A PDF with plain lines of text. Its typeface is the reader's own and has Latin letters only. */
export function pdf(lines: string[]): Buffer {
  const pages: string[][] = [];
  // No lines still give one empty page; 57 lines give two, of 56 and 1.
  for (let start = 0; start < Math.max(1, lines.length); start += linesPerPage) {
    pages.push(lines.slice(start, start + linesPerPage));
  }
  // One byte per character keeps /Length and the offsets right, as both count characters.
  const written = (line: string) => line.replace(/[^\x20-\x7e]/g, '?').replace(/[\\()]/g, '\\$&');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${4 + index * 2} 0 R`).join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Courier >>',
    ...pages.flatMap((page, index) => {
      const text = `BT /F 7 Tf 36 800 Td 13 TL ${page.map((line) => `(${written(line)}) Tj T*`).join('\n')} ET`;
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 842 842] /Resources << /Font << /F 3 0 R >> >> /Contents ${5 + index * 2} 0 R >>`,
        `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
      ];
    }),
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return String(offset).padStart(10, '0');
  });
  // An entry must be exactly 20 bytes long, hence the blank before the line break.
  const table = offsets.map((offset) => `${offset} 00000 n \n`).join('');
  const size = objects.length + 1;
  return Buffer.from(
    `${file}xref\n0 ${size}\n0000000000 65535 f \n${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`,
    'latin1',
  );
}
