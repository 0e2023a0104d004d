/*
 * Draws portraits, crests and grounds as SVG text, computed anew at each call. A drawing hands the
 * id, with a different number for each trait, to the random helpers and sets the chosen colours
 * and shapes into a fixed template. SVG paints in the order written, so moving a shape changes
 * what covers what.
 */
import { chance, pick } from '../seed/random';

const backgrounds = ['#DCE6F2', '#E9E1F4', '#DDEFE4', '#F6E8D5', '#F5DFE0', '#DDEEF0'];
const skins = ['#F2C9A5', '#E0A97E', '#C68A5E', '#9C6644', '#74472F'];
const hairs = ['#2B1D17', '#3F2A1E', '#15120F', '#6B4A30'];
const shirts = ['#17324D', '#7A1F2B', '#1F5B4A', '#B4822B', '#3C3C55', '#2E6F95'];

const hair = (long: boolean, color: string) =>
  long
    ? `<path d="M62 92c-6-46 18-62 38-62s44 16 38 62c4 22 2 40-4 52H66c-6-12-8-30-4-52z" fill="${color}"/>`
    : `<path d="M66 84c-6-38 14-52 34-52s40 14 34 52z" fill="${color}"/>`;

/** A drawn portrait that belongs to a person's id. */
export function portrait(id: number, long: boolean, old: boolean): string {
  const skin = pick(skins, id, 61);
  // Hair, fringe and beard share this color, so an old person's beard turns grey as well.
  const color = old ? '#8A8A8A' : pick(hairs, id, 62);
  const beard = !long && chance(id, 65) < 0.3;
  // The hair comes first so that the face covers its middle, and the fringe is laid over the
  // forehead later. The neck follows the shirt to show above the collar. With a beard the mouth
  // moves from 113 down to 117.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 200 200">
<rect width="200" height="200" fill="${pick(backgrounds, id, 63)}"/>
${hair(long, color)}
<path d="M30 200c2-38 30-52 70-52s68 14 70 52z" fill="${pick(shirts, id, 64)}"/>
<path d="M86 126h28v24c0 8-6 14-14 14s-14-6-14-14z" fill="${skin}"/>
<ellipse cx="100" cy="94" rx="30" ry="37" fill="${skin}"/>
${beard ? `<path d="M71 100c2 22 14 33 29 33s27-11 29-33c-8 10-18 12-29 12s-21-2-29-12z" fill="${color}"/>` : ''}
<path d="M70 84c0-26 12-38 30-38s30 12 30 38c-10-4-16-14-18-22-8 10-26 16-42 22z" fill="${color}"/>
<circle cx="88" cy="94" r="3" fill="#1d1a18"/><circle cx="112" cy="94" r="3" fill="#1d1a18"/>
<path d="M91 ${beard ? 117 : 113}c6 5 12 5 18 0" stroke="#fff" stroke-width="3" fill="none" stroke-linecap="round"/>
</svg>`;
}

/**
 * The first color fills the shield; the second draws its outline and, faintly, the stripe.
 */
const crestColors = [
  ['#17324D', '#D9A441'],
  ['#7A1F2B', '#F1E4CF'],
  ['#1F5B4A', '#F2D27A'],
  ['#2E3A87', '#9CC9F0'],
  ['#202124', '#E0533D'],
  ['#5B2A6E', '#F0C6D8'],
] as const;

/** A shield with up to three letters. */
export function crest(id: number, letters: string): string {
  const [field, band] = pick(crestColors, id, 71);
  // A bar across, a bar down or a diagonal. The diagonal reaches out to (150, 20), where the
  // shield's edge lies near y 29, so the clip path has to trim it.
  const stripe = pick(['M40 40h120v36H40z', 'M80 26h40v150H80z', 'M30 120L150 20l22 24L44 150z'], id, 72);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 200 200">
<clipPath id="s"><path d="M100 14l74 22v66c0 42-30 70-74 86-44-16-74-44-74-86V36z"/></clipPath>
<g clip-path="url(#s)"><rect width="200" height="200" fill="${field}"/><path d="${stripe}" fill="${band}" opacity=".35"/></g>
<path d="M100 14l74 22v66c0 42-30 70-74 86-44-16-74-44-74-86V36z" fill="none" stroke="${band}" stroke-width="7"/>
<text x="100" y="120" font-family="Arial, sans-serif" font-size="52" font-weight="700" text-anchor="middle" fill="#fff">${letters}</text>
</svg>`;
}

const skies = [
  ['#F7B267', '#F4845F'],
  ['#8EC5E8', '#DDF0F7'],
  ['#2B3A67', '#7A6FA5'],
  ['#F2C6C0', '#B5D2E8'],
] as const;

/** The club's grounds at some hour of the day. */
export function grounds(id: number): string {
  const [high, low] = pick(skies, id, 73);
  // Slanted stripes 80 wide, one every 160, leave gaps as wide as themselves. The first starts at
  // -80 because its slant still reaches the top left of the grass, and the last at 720.
  const stripes = [0, 1, 2, 3, 4, 5].map(
    (place) => `<path d="M${place * 160 - 80} 240l60-80h80l-60 80z" fill="#fff" opacity=".12"/>`,
  );
  // The remainders keep the sun in the picture: x runs from 140 to 639 and y from 50 to 92. Id 7
  // gives 679 % 500 = 179, so x is 319, and 7 % 4 = 3, so y is 92.
  const sun = `<circle cx="${140 + ((id * 97) % 500)}" cy="${50 + (id % 4) * 14}" r="30" fill="#fff" opacity=".75"/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="240" viewBox="0 0 800 240">
<linearGradient id="s" x2="0" y2="1"><stop stop-color="${high}"/><stop offset="1" stop-color="${low}"/></linearGradient>
<rect width="800" height="240" fill="url(#s)"/>${sun}
<path d="M0 160V122l90-18 90 18 120-30 130 30 110-22 130 22 130-26v64z" fill="#17324D" opacity=".45"/>
<path d="M60 160V60h6v100zM734 160V60h6v100zM46 48h34v14H46zM720 48h34v14h-34z" fill="#17324D"/>
<path d="M0 160h800v80H0z" fill="#2F8F5B"/>${stripes.join('')}
</svg>`;
}

/** A name in up to three letters; an age group such as "U16" says more than they do. */
export const initials = (name: string) =>
  /\bU\d\d?\b/.exec(name)?.[0] ?? [...name.matchAll(/\b\p{L}/gu)].join('').slice(0, 3).toUpperCase();

/**
 * Encoding keeps a name with a blank or a slash in one piece of the path: "U16 A/B" becomes
 * "U16%20A%2FB".
 */
export const crestAddress = (name: string) => `/pictures/crest/${encodeURIComponent(name)}.svg`;
