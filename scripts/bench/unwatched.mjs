/**
 * A slow page without a debugger. With one the browser notes where each error arises, and for the first of them reads
 * the whole script again: a start would seem a third of a second slower than it is for anybody.
 */
export async function openUnwatched(program) {
  const browser = await program.newBrowserCDPSession();
  const { browserContextId } = await browser.send('Target.createBrowserContext');
  const size = { width: 390, height: 844 };
  const { targetId } = await browser.send('Target.createTarget', {
    url: 'about:blank',
    browserContextId,
    ...size,
  });
  const { sessionId } = await browser.send('Target.attachToTarget', { targetId, flatten: false });

  const waiting = new Map();
  browser.on('Target.receivedMessageFromTarget', ({ message }) => {
    const { id, result, error } = JSON.parse(message);
    const problem = error?.message ?? result?.exceptionDetails?.exception?.description;
    if (problem) waiting.get(id)?.reject(new Error(problem));
    else waiting.get(id)?.resolve(result);
  });
  const send = (method, params) =>
    new Promise((resolve, reject) => {
      const id = waiting.size + 1;
      waiting.set(id, { resolve, reject });
      const message = JSON.stringify({ id, method, params });
      browser.send('Target.sendMessageToTarget', { sessionId, message }).catch(reject);
    });

  await send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await send('Emulation.setTouchEmulationEnabled', { enabled: true });
  return {
    open: (url) => send('Page.navigate', { url }),
    /** Runs a function in the page, which may take only what can be written down. */
    run: async (task, ...given) => {
      const expression = `(${task})(...${JSON.stringify(given)})`;
      const { result } = await send('Runtime.evaluate', {
        expression,
        awaitPromise: true,
        returnByValue: true,
      });
      return result.value;
    },
    /** As a finger does it: whatever lies there gets the tap. */
    tap: async ({ x, y }) => {
      await send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
      await send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    },
    close: () => browser.send('Target.disposeBrowserContext', { browserContextId }),
  };
}
