import { setTimeout as pause } from 'node:timers/promises';

/** A modest phone with somebody signed in: its processor is four times slower than this machine. */
export async function openPhone(program, address, session, photo) {
  const screen = { viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 };
  const page = await program.newPage({ ...screen, isMobile: true, hasTouch: true });
  await page.route(/\/pictures\//, (route) => route.fulfill({ contentType: 'image/jpeg', body: photo }));
  page.setDefaultTimeout(15_000);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.addInitScript(
    (kept) => Object.entries(kept).forEach((entry) => sessionStorage.setItem(...entry)),
    session,
  );
  await page.goto(address);
  await page.getByRole('navigation').waitFor();
  await page.waitForLoadState('networkidle');
  return { page, devtools };
}

/** Clubs have photographs, while the sample club draws its pictures: a browser takes far longer for those. */
export async function takePhoto(program, address) {
  const page = await program.newPage({ viewport: { width: 1200, height: 800 } });
  await page.goto(address);
  const photo = await page.screenshot({ type: 'jpeg' });
  await page.close();
  return photo;
}

/**
 * A browser scrolls by itself, however busy the page is. So what counts is what the screen shows: how long one picture
 * stays there at most, and how many of them have a row that isn't drawn yet.
 */
export async function scroll({ page, devtools }, distances) {
  await page.evaluate(() => {
    globalThis.gaps = 0;
    globalThis.countGaps = () => {
      const seen = [100, 300, 500, 740].map((y) => document.elementFromPoint(195, y));
      const isEmpty = (element) => element?.matches('div:empty') && element.clientHeight > 50;
      if (seen.some(isEmpty)) globalThis.gaps++;
    };
    addEventListener('scroll', globalThis.countGaps, true);
  });
  // The backdrop turns all the time, and no picture would be like the one before.
  const still = await page.addStyleTag({ content: '* { animation: none !important }' });
  let shown = [];
  // Also the one at rest: the browser may send it again when the stroke begins.
  let picture;
  const keep = ({ data, metadata, sessionId }) => {
    if (data !== picture) shown.push(metadata.timestamp * 1000);
    picture = data;
    devtools.send('Page.screencastFrameAck', { sessionId });
  };
  devtools.on('Page.screencastFrame', keep);
  await devtools.send('Page.startScreencast', { format: 'jpeg', quality: 30, maxWidth: 390, maxHeight: 844 });
  const frames = [];
  for (const distance of distances) {
    // On a slow phone a list goes on changing for a while after it has come.
    do {
      shown = [];
      await look();
    } while (shown.length > 1);
    shown = [];
    const stroke = { x: 195, y: 500, yDistance: -distance, speed: 2000, gestureSourceType: 'mouse' };
    await devtools.send('Input.synthesizeScrollGesture', stroke);
    if (shown.length < 10) throw new Error('the list stands still');
    frames.push(...shown.slice(1).map((time, place) => time - shown[place]));
  }
  await devtools.send('Page.stopScreencast');
  devtools.off('Page.screencastFrame', keep);
  await still.evaluate((style) => style.remove());
  const gaps = await page.evaluate(() => {
    removeEventListener('scroll', globalThis.countGaps, true);
    return globalThis.gaps;
  });
  return { longestFrame: Math.max(...frames), gaps };
}

/** As long as somebody looks at a screen before the next tap. */
export const look = () => pause(500);

/**
 * From a tap to the end of the next frame, or of the first one that shows what is looked for. Until then it asks for no
 * frames: a page that waits draws none, and would seem slower.
 */
export const answerTime = (button, shown = 'body') =>
  button.evaluate(
    (element, selector) =>
      new Promise((resolve) => {
        const end = () => setTimeout(() => resolve(performance.now() - start));
        const look = () => {
          if (!document.querySelector(selector)) return;
          changes.disconnect();
          requestAnimationFrame(end);
        };
        const changes = new MutationObserver(look);
        changes.observe(document, { subtree: true, childList: true, attributes: true });
        const start = performance.now();
        element.click();
        look();
      }),
    shown,
  );

/** Whatever else the machine does only ever adds time. */
export const quickest = (times) => Math.min(...times);
