// Serves an exported web build as a club's host would: compressed, and index.html for any unknown path.
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import { createGzip } from 'node:zlib';

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
};
/**
 * PNG, JPEG and WOFF2 are compressed already, so gzip would gain next to nothing there.
 */
const packed = new Set(['.html', '.js', '.css', '.json', '.svg', '.ttf', '.otf']);

/**
 * With port 0 the system picks a free one, which the caller reads from `address()` once the
 * promise resolves.
 */
export function serveWeb(folder, port = 0) {
  const base = path.resolve(folder);
  const server = createServer((request, response) => {
    // The made-up host only lets `URL` parse a bare path. Its `pathname` drops the query:
    // `/a.js?v=2` becomes `a.js` in the folder.
    const asked = path.join(base, decodeURIComponent(new URL(request.url ?? '/', 'http://x').pathname));
    // With the separator, a neighbour such as `dist/web-old` doesn't pass for `dist/web`. A
    // folder, `/` included, is no file and so gets index.html.
    const known = asked.startsWith(base + path.sep) && existsSync(asked) && statSync(asked).isFile();
    const file = known ? asked : path.join(base, 'index.html');
    const type = path.extname(file);
    response.setHeader('Content-Type', types[type] ?? 'application/octet-stream');
    // Pages are checked again on each visit. Anything else is kept for 365 days, so changed
    // contents need a new name.
    response.setHeader(
      'Cache-Control',
      known && type !== '.html' ? 'max-age=31536000, immutable' : 'no-cache',
    );
    if (!packed.has(type)) return createReadStream(file).pipe(response);
    response.setHeader('Content-Encoding', 'gzip');
    return createReadStream(file).pipe(createGzip()).pipe(response);
  });
  return new Promise((resolve) => server.listen(port, '127.0.0.1', () => resolve(server)));
}

// Starts a server only when run as a command; an import just gets `serveWeb`.
if (process.argv[1] && import.meta.url === pathToFileURL(process.argv[1]).href) {
  const [folder = 'dist/web', port = '8080'] = process.argv.slice(2);
  const server = await serveWeb(folder, Number(port));
  console.log(`http://localhost:${server.address().port}`);
}
