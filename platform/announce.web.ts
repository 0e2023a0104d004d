import { uppermostDialog } from './uppermostDialog';

// Screen readers follow what changes in a region that they know already; one that comes with its text stays unheard.
const region = document.createElement('div');
region.ariaLive = 'polite';
region.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
const host = document.createElement('div');
// Closed, so that the page holds each text once: the one that can be seen.
host.attachShadow({ mode: 'closed' }).append(region);
document.body.append(host);

const TIME_TO_READ = 5000;
/** For a dialog that closes with the news, and for those who read to notice that the region has moved. */
const MOMENT = 60;

/** Says something to those who hear the screen, wherever they are on it. */
export function announce(text: string): void {
  const line = document.createElement('p');
  line.textContent = text;
  setTimeout(() => {
    // What lies below an open dialog is heard by nobody.
    const layer = uppermostDialog() ?? document.body;
    if (host.parentNode !== layer) layer.append(host);
    setTimeout(() => region.append(line), MOMENT);
  }, MOMENT);
  setTimeout(() => line.remove(), TIME_TO_READ);
}
