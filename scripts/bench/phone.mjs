import { setTimeout as pause } from 'node:timers/promises';

/** A modest phone with somebody signed in: its processor is four times slower than this machine. */
export async function openPhone(program, address, session) {
  const page = await program.newPage({ viewport: { width: 390, height: 844 } });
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
