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

/** A thumb strokes the screen time and again; answers with the longest time that a frame took. */
export async function longestFrame({ page, devtools }, strokes) {
  await page.evaluate(() => {
    globalThis.longestFrame = 0;
    const frame = (before) => (now) => {
      globalThis.longestFrame = Math.max(globalThis.longestFrame, now - before);
      requestAnimationFrame(frame(now));
    };
    requestAnimationFrame((now) => requestAnimationFrame(frame(now)));
  });
  const touch = (type, ...ys) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints: ys.map((y) => ({ x: 195, y })) });
  for (const way of strokes) {
    const start = way === 'down' ? 700 : 280;
    await touch('touchStart', start);
    for (let step = 1; step <= 12; step++) {
      await touch('touchMove', start + (way === 'down' ? -35 : 35) * step);
      await page.waitForTimeout(16);
    }
    await touch('touchEnd');
    await page.waitForTimeout(50);
  }
  return page.evaluate(() => globalThis.longestFrame);
}

/** As long as somebody looks at a screen before the next tap. */
export const look = () => pause(500);

/** From a tap to the end of the next frame, or of the first one that shows what is looked for. */
export const answerTime = (button, shown = 'body') =>
  button.evaluate(
    (element, selector) =>
      new Promise((resolve) => {
        const check = () => {
          if (document.querySelector(selector)) setTimeout(() => resolve(performance.now() - start));
          else requestAnimationFrame(check);
        };
        const start = performance.now();
        element.click();
        requestAnimationFrame(check);
      }),
    shown,
  );

/** Other programs disturb a measurement now and then, but seldom most of them. */
export const middle = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
