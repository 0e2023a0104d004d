// Measures the production web build as a modest phone would feel it: CPU slowed four times.
import { chromium } from '@playwright/test';

import { browser, exportApp, install } from './prepare.mjs';
import { serveWeb } from './serve-web.mjs';

install();
const built = await exportApp('web', 'bench-web', { API_URL: 'http://club.test' }, { quiet: true });
if (built.code) throw new Error(built.output);

const host = await serveWeb('dist/bench-web');
const program = await chromium.launch({ executablePath: browser() });
const page = await program.newPage({ viewport: { width: 390, height: 844 } });
const devtools = await page.context().newCDPSession(page);
await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
await devtools.send('Network.enable');

const scripts = new Set();
let scriptBytes = 0;
devtools.on('Network.responseReceived', ({ requestId, type }) => type === 'Script' && scripts.add(requestId));
devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
  if (scripts.has(requestId)) scriptBytes += encodedDataLength;
});
await page.addInitScript(() => {
  globalThis.blocks = [];
  new PerformanceObserver((list) => {
    for (const entry of list.getEntries()) globalThis.blocks.push(entry.duration);
  }).observe({ type: 'longtask', buffered: true });
});

await page.goto(`http://localhost:${host.address().port}/`);
await page.getByRole('button').first().waitFor();
await page.waitForLoadState('networkidle');
const { drawn, block } = await page.evaluate(() => ({
  drawn: performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? NaN,
  block: Math.max(0, ...globalThis.blocks),
}));

console.table([
  {
    measure: 'script of the first screen, compressed',
    value: `${Math.round(scriptBytes / 1024)} KB`,
    target: '600 KB',
  },
  { measure: 'first screen drawn', value: `${(drawn / 1000).toFixed(2)} s`, target: '2.5 s' },
  { measure: 'longest block at start', value: `${Math.round(block)} ms`, target: '200 ms' },
]);
await program.close();
host.close();
