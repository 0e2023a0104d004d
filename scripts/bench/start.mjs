import { middle } from './phone.mjs';
import { openUnwatched } from './unwatched.mjs';

/** Runs in the page: waits until the first screen is there and what comes after it has been loaded. */
async function readStart() {
  const watch = (type, onEntry) =>
    new PerformanceObserver((list) => list.getEntries().forEach(onEntry)).observe({ type, buffered: true });
  const drawn = await new Promise((resolve) => {
    watch('paint', ({ name, startTime }) => name === 'first-contentful-paint' && resolve(startTime));
  });
  let block = 0;
  watch('longtask', ({ duration }) => (block = Math.max(block, duration)));
  await new Promise((resolve) => setTimeout(resolve, 1500));
  const scripts = performance
    .getEntriesByType('resource')
    .filter(({ name, startTime }) => name.endsWith('.js') && startTime < drawn);
  return {
    script: scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize / 1024, 0),
    drawn: drawn / 1000,
    block,
  };
}

/** Somebody opens the app for the first time. */
export async function measureFirstVisit({ program, address, report }) {
  const visits = [];
  for (let count = 0; count < 3; count++) {
    const page = await openUnwatched(program);
    await page.open(address);
    visits.push(await page.run(readStart));
    await page.close();
  }
  report('script of the first screen, compressed', middle(visits.map(({ script }) => script)));
  report('first screen drawn', middle(visits.map(({ drawn }) => drawn)));
  report('longest block at start', middle(visits.map(({ block }) => block)));
}

/** Somebody who uses the app opens it again: the browser has its script and its session. */
export async function measureReturn({ program, address, token, report }) {
  const page = await openUnwatched(program);
  await page.open(address);
  await page.run((kept) => sessionStorage.setItem('maltrevo.auth.token', kept), token);
  const times = [];
  for (let count = 0; count < 4; count++) {
    await page.open(address);
    times.push((await page.run(readStart)).drawn);
  }
  await page.close();
  // The first time the profile isn't there yet.
  report('home with a kept session', middle(times.slice(1)));
}
