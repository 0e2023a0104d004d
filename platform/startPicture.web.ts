const FADE = 150;

/** The page has a picture of its own: see scripts/page.ts. It goes as soon as the app says something. */
export function hideStartPicture(): void {
  const picture = document.getElementById('start');
  if (!picture) return;
  if (!document.getElementById('root')?.textContent) return void requestAnimationFrame(hideStartPicture);
  picture.style.opacity = '0';
  setTimeout(() => picture.remove(), FADE);
}

/** Whether the first screen is seen already, without being there. */
export const startPictureShows = (): boolean => document.getElementById('start') !== null;
