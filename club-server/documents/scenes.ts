/*
 * Draws a sports ground as SVG text from nothing but an id. The horizon is chosen first, and
 * stand, crowd, masts and field markings are all placed from it, so they move together. Sky and
 * masts are painted before the stand, which hides the feet of the masts.
 */
import { between, pick } from '../seed/random';

const skies = [
  ['#8EC5E8', '#E4F2F7'],
  ['#27425F', '#E59A62'],
  ['#5B86B0', '#F3D9B8'],
  ['#101C33', '#3B5B86'],
] as const;
const grounds = [
  ['#3E8E4E', '#4BA05C'],
  ['#2F6E9E', '#3A7FB3'],
  ['#B5633C', '#C2724A'],
] as const;
const crowd = ['#D9A441', '#C9484B', '#F4F1EA', '#2E6F95', '#1C2A3A'];

/** A drawn photo of a day of sport: the stand, the floodlights and the ground. */
export function scene(id: number): string {
  const [high, low] = pick(skies, id, 91);
  const [ground, stripe] = pick(grounds, id, 92);
  const horizon = between(300, 380, id, 93);
  // Five rows of 30, with every second column moved by 8. Seat 31 is in row 1, column 1: x is 42 +
  // 8 = 50 and y is horizon - 108. The seat goes into the pick too, so that colors can differ
  // within one crowd.
  const people = Array.from({ length: 150 }, (_, seat) => {
    const [x, y] = [(seat % 30) * 42 + (seat % 2) * 8, horizon - 132 + Math.floor(seat / 30) * 24];
    return `<circle cx="${x}" cy="${y}" r="8" fill="${pick(crowd, id, seat, 94)}"/>`;
  });
  // Each stripe is 200 wide at the bottom edge and 100 at the horizon, which makes the field
  // recede.
  const stripes = [0, 2, 4, 6].map(
    (band) => `<path d="M${band * 200 - 200} 800L${band * 100 + 200} ${horizon}h100L${band * 200} 800z"/>`,
  );
  const lights = [120, 1040].map(
    (x) =>
      `<path d="M${x + 36} 90h8v${horizon - 90}h-8z" fill="#55616E"/><path d="M${x} 60h80v40h-80z" fill="#FFF6D8"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="800" viewBox="0 0 1200 800">
<linearGradient id="s" x2="0" y2="1"><stop stop-color="${high}"/><stop offset="1" stop-color="${low}"/></linearGradient>
<rect width="1200" height="${horizon}" fill="url(#s)"/>${lights.join('')}
<path d="M0 ${horizon - 150}h1200v150H0z" fill="#39434F"/>${people.join('')}
<rect y="${horizon}" width="1200" height="${800 - horizon}" fill="${ground}"/><g fill="${stripe}">${stripes.join('')}</g>
<path d="M0 ${horizon + 40}h1200M600 ${horizon + 40}v${760 - horizon}" stroke="#fff" stroke-width="6" opacity=".8"/>
<ellipse cx="600" cy="${horizon + 200}" rx="190" ry="70" fill="none" stroke="#fff" stroke-width="6" opacity=".8"/>
</svg>`;
}

export const sceneAddress = (id: number) => `/pictures/scene/${id}.svg`;
