import { quickest } from './phone.mjs';
import { openUnwatched } from './unwatched.mjs';

/** Runs in the page: waits until the first screen says something, and what comes after it has been loaded. */
async function readStart() {
  const watch = (type, onEntry) =>
    new PerformanceObserver((list) => list.getEntries().forEach(onEntry)).observe({ type, buffered: true });
  let painted = 0;
  let block = 0;
  watch('paint', ({ startTime }) => (painted = startTime));
  watch('longtask', ({ duration }) => (block = Math.max(block, duration)));
  const drawn = await new Promise((resolve) => {
    const check = () => {
      if (!document.getElementById('root')?.textContent) return void setTimeout(check, 5);
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
    };
    check();
  });
  await new Promise((resolve) => setTimeout(resolve, 1500));
  const scripts = performance
    .getEntriesByType('resource')
    .filter(({ name, startTime }) => name.endsWith('.js') && startTime < drawn);
  return {
    script: scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize / 1024, 0),
    painted: painted / 1000,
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
  report('script of the first screen, compressed', quickest(visits.map(({ script }) => script)));
  report('colours and crest of the club', quickest(visits.map(({ painted }) => painted)));
  report('first screen drawn', quickest(visits.map(({ drawn }) => drawn)));
  report('longest block at start', quickest(visits.map(({ block }) => block)));
}

// The browser keeps a script ready to run after it has seen it a few times: the first return doesn't count.

/** Somebody opens the app again: the browser has its script, and maybe a session. */
async function measureReturn({ program, address }, session) {
  const page = await openUnwatched(program);
  await page.open(address);
  await page.run(readStart);
  await page.run(
    (kept) => Object.entries(kept).forEach((entry) => sessionStorage.setItem(...entry)),
    session,
  );
  const times = [];
  for (let count = 0; count < 6; count++) {
    await page.open(address);
    times.push((await page.run(readStart)).drawn);
  }
  await page.close();
  return quickest(times.slice(1));
}

export async function measureLanding(given) {
  given.report('landing screen for who comes back', await measureReturn(given, {}));
}

export async function measureHome(given) {
  given.report('home with a kept session', await measureReturn(given, given.session));
}

/** Runs in the page: waits until something can be seen and touched, and tells where and when. */
async function find(selector) {
  // Looking again and again would hold up what it waits for.
  await new Promise((resolve) => {
    const look = () => document.querySelector(selector) && resolve(watch.disconnect());
    const watch = new MutationObserver(look);
    watch.observe(document, { childList: true, subtree: true });
    setTimeout(resolve, 20_000);
    look();
  });
  while (performance.now() < 20_000) {
    await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    const element = document.querySelector(selector);
    const { left, top, width, height } = element?.getBoundingClientRect() ?? {};
    const [x, y] = [left + width / 2, top + height / 2];
    if (width && element.contains(document.elementFromPoint(x, y))) return { x, y, time: performance.now() };
  }
  throw new Error(`${selector} doesn't come`);
}

/**
 * From opening the page, for somebody who taps "Sign in" as soon as it is seen: until one can type, and until the app
 * has taken over what was typed.
 */
async function openForm(page, address) {
  await page.open(address);
  await page.tap(await page.run(find, '[aria-label="Sign in"]'));
  const typing = await page.run(find, 'input[type="password"]');
  const whole = await page.run(find, '#root input[type="password"]');
  return { typing: typing.time / 1000, whole: whole.time / 1000 };
}

export async function measureFirstTap({ program, address, report }) {
  const [first, later] = [[], []];
  for (let count = 0; count < 3; count++) {
    const page = await openUnwatched(program);
    first.push(await openForm(page, address));
    await openForm(page, address);
    for (let visit = 0; visit < 3; visit++) later.push(await openForm(page, address));
    await page.close();
  }
  report('the form after a tap on Sign in', quickest(first.map(({ typing }) => typing)));
  report('the app behind the form: first visit', quickest(first.map(({ whole }) => whole)));
  report('the app behind the form: return', quickest(later.map(({ whole }) => whole)));
}
