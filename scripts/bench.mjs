// Measures the production web build as a modest phone would feel it: CPU slowed four times.
import { chromium } from '@playwright/test';
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import path from 'node:path';

import { browser, exportApp, install, root } from './prepare.mjs';
import { serveWeb } from './serve-web.mjs';

install();
const built = await exportApp('web', 'bench-web', { API_URL: 'http://club.test' }, { quiet: true });
if (built.code) throw new Error(built.output);

const club = spawn(path.join(root, 'node_modules', '.bin', 'tsx'), ['club-server/main.ts'], {
  cwd: root,
  env: { ...process.env, PORT: '0' },
  stdio: ['ignore', 'pipe', 'inherit'],
});
const [clubAddress] = /http:\S+\d/.exec(await once(club.stdout, 'data'));
const host = await serveWeb('dist/bench-web');
const address = `http://localhost:${host.address().port}/`;
const program = await chromium.launch({
  executablePath: browser(),
  args: [`--host-resolver-rules=MAP club.test 127.0.0.1:${new URL(clubAddress).port}`],
});

const rows = [];
const measured = (measure, value, target) => rows.push({ measure, value, target });
const seconds = (time) => `${(time / 1000).toFixed(2)} s`;

async function openSlowPage() {
  const page = await program.newPage({ viewport: { width: 390, height: 844 } });
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return { page, devtools };
}

async function measureFirstVisit() {
  const { page, devtools } = await openSlowPage();
  await devtools.send('Network.enable');
  const scripts = new Set();
  let scriptBytes = 0;
  devtools.on(
    'Network.responseReceived',
    ({ requestId, type }) => type === 'Script' && scripts.add(requestId),
  );
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) scriptBytes += encodedDataLength;
  });
  await page.addInitScript(() => {
    globalThis.blocks = [];
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries()) globalThis.blocks.push(entry.duration);
    }).observe({ type: 'longtask', buffered: true });
  });

  await page.goto(address);
  await page.getByRole('button').first().waitFor();
  // What comes later is for later screens.
  measured('script of the first screen, compressed', `${Math.round(scriptBytes / 1024)} KB`, '600 KB');
  await page.waitForLoadState('networkidle');
  const { drawn, block } = await page.evaluate(() => ({
    drawn: performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? NaN,
    block: Math.max(0, ...globalThis.blocks),
  }));
  measured('first screen drawn', seconds(drawn), '2.5 s');
  measured('longest block at start', `${Math.round(block)} ms`, '200 ms');
  await page.close();
}

/** Somebody who uses the app opens it again: the browser has its script and its session. */
async function measureReturn() {
  const { page } = await openSlowPage();
  const fingerprint = { device_fingerprint: '0'.repeat(32) };
  const signIn = await fetch(`${clubAddress}/user-generals/login/`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ email: 'coach@club.example', password: 'Club1234', ...fingerprint }),
  });
  const { access } = await signIn.json();
  await page.goto(address);
  await page.evaluate((token) => sessionStorage.setItem('maltrevo.auth.token', token), access);
  await page.reload();
  await page.getByRole('navigation').waitFor();
  await page.waitForLoadState('networkidle');

  await page.addInitScript(() => {
    const look = () => {
      if (document.querySelector('[role=navigation]')) performance.mark('home');
      else requestAnimationFrame(look);
    };
    look();
  });
  await page.reload();
  await page.getByRole('navigation').waitFor();
  const home = await page.evaluate(() => performance.getEntriesByName('home')[0].startTime);
  measured('home with a kept session', seconds(home), '1 s');
  await page.waitForLoadState('networkidle');

  const openTab = (name) =>
    page.evaluate((label) => {
      const tab = document.querySelector(`[role=navigation] [aria-label="${label}"]`);
      const start = performance.now();
      tab.click();
      return new Promise((resolve) => {
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)));
      });
    }, name);
  await openTab('More');
  await openTab('Dashboard');
  measured('tab switch', `${Math.round(await openTab('More'))} ms`, '200 ms');
  await page.close();
}

await measureFirstVisit();
await measureReturn();
console.table(rows);
await program.close();
host.close();
club.kill();
