import { router } from 'expo-router';

import { scriptAt } from './scripts';

// The page has a picture of its own, of the landing screen and of the sign-in form behind its first button: see
// scripts/page.ts. It goes in the frame in which the app has something to say.

let picture = document.getElementById('start');
const app = document.getElementById('root') ?? document.body;
const watch = new MutationObserver(goOn);
if (picture) {
  watch.observe(app, { childList: true, subtree: true, characterData: true });
  hideFromAll(true);
}

/** Neither the keyboard nor who listens finds what lies behind the picture. */
function hideFromAll(hidden: boolean): void {
  app.inert = hidden;
  app.ariaHidden = hidden ? 'true' : null;
}

/** Until the router reads the address, a tap still chooses where the app begins. From then on it is led there. */
export function addressIsRead(): void {
  if (picture) picture.dataset.late = 'true';
}

let canLead = false;

let timer = 0;
function later(): void {
  clearTimeout(timer);
  timer = window.setTimeout(goOn, 50);
}

function goOn(): void {
  if (!picture || !(canLead || app.textContent)) return;
  // A finger that is down when the app comes is still heard.
  if (picture.querySelector(':active')) return later();
  const fields = [...picture.querySelectorAll('input')];
  const formIsThere = fields.length > 0 && fields.every(ownOf);
  if (!formIsThere && !screenIsThere(picture)) return;
  watch.disconnect();
  hideFromAll(false);
  handOver(picture, fields);
  // The button may become one that can be pressed only now.
  const pressed = formIsThere && picture.querySelector('[aria-busy="true"]');
  if (pressed) setTimeout(() => ownOf(pressed)?.click());
  picture.remove();
  picture = null;
}

/** Whether the app shows what was chosen in the picture. If not, it is led there. */
function screenIsThere({ dataset }: HTMLElement): boolean {
  const { way, led, left } = dataset;
  if (!way) return app.textContent !== '';
  if (!canLead) return false;
  // What isn't in view says nothing: the landing screen, once the app has led on from it.
  if (way === location.pathname) return app.innerText !== '';
  // Without its script the screen would begin with a placeholder: see shell/root/RootLayout.
  const script = scriptAt(way);
  if (script) {
    void script.then(goOn);
    return false;
  }
  if (!led) {
    Object.assign(dataset, { led: 'true', left: 'true' });
    // Back leads to the landing screen, also from a second choice, and also if the tap came while the router read the
    // address: then the page has left that screen already.
    if (left || location.pathname !== '/landing') router.replace(way);
    else router.navigate(way);
  }
  // The address follows when the screen is drawn.
  later();
  return false;
}

/** The app's own control of that name. */
const ownOf = (one: Element) =>
  [...app.querySelectorAll<HTMLElement>(`[aria-label="${one.ariaLabel}"]`)].find(
    (own) => own.getClientRects().length > 0,
  );

/** What was typed or reached with the keyboard goes on in the app. */
function handOver(from: HTMLElement, fields: HTMLInputElement[]): void {
  const { activeElement: focused } = document;
  for (const field of fields) {
    const own = ownOf(field);
    if (!field.value || !(own instanceof HTMLInputElement)) continue;
    // Leaving a field has it say what is wrong.
    own.focus();
    own.setRangeText(field.value, 0, own.value.length);
    own.dispatchEvent(new Event('input', { bubbles: true }));
    own.setSelectionRange(field.selectionStart, field.selectionEnd);
  }
  if (focused && from.contains(focused) && !focused.ariaBusy) ownOf(focused)?.focus();
}

/** The picture goes by itself. Only a tap on it waits until the router has noted its first page, to which one can return. */
export function hideStartPicture(): void {
  setTimeout(() => {
    canLead = true;
    goOn();
  });
}

/** Whether the first screen is seen already, without being there. */
export const startPictureShows = (): boolean => picture !== null;

/** Whether it will be left for another screen at once. */
export const startPictureIsTapped = (): boolean => Boolean(picture?.dataset.way);

/** The script of that screen, if it has yet to come. */
export function tappedScript(): Promise<void> | null {
  const way = picture?.dataset.way;
  return way ? scriptAt(way) : null;
}
