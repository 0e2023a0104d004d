import { mix } from '@/theme';
import { TIER_METALS } from '@/theme/tierMetals';
import type { TierKey } from '@/theme/tierMetals';

export type Point = readonly [x: number, y: number];

/** The colour at a place of the round, from 0 to 1. */
type ColourStop = readonly [at: number, colour: string];

interface Wedge {
  path: string;
  fill: string;
}

/** Medallions are drawn in a box of this width and height, whatever their size. */
export const BOX = { width: 100, height: 115 };

const WEDGES = 24;
const STEP = 360 / WEDGES;
/** In degrees: neighbours overlap, so that no seam shows. */
const OVERLAP = 0.4;
/** Far enough for the shape around to cut all of them. */
const REACH = 1.6 * BOX.height;

export function colourAt(stops: readonly ColourStop[], place: number): string {
  const next = stops.findIndex(([at]) => at >= place);
  const [to, from] = [stops[next] ?? stops.at(-1), stops[next - 1]];
  if (!to) return '';
  if (!from) return to[1];
  return mix(from[1], to[1], (place - from[0]) / (to[0] - from[0]));
}

/** Metal shines in a round of colours about a point, which no gradient of a vector drawing can do. */
function sweep([x, y]: Point, start: number, stops: readonly ColourStop[]): Wedge[] {
  const at = (degrees: number) => {
    const angle = ((degrees - 90) * Math.PI) / 180;
    return `${(x + REACH * Math.cos(angle)).toFixed(1)} ${(y + REACH * Math.sin(angle)).toFixed(1)}`;
  };
  return Array.from({ length: WEDGES }, (_, wedge) => {
    const from = start + wedge * STEP;
    return {
      path: `M${x} ${y}L${at(from - OVERLAP)}L${at(from + STEP + OVERLAP)}Z`,
      fill: colourAt(stops, (wedge + 0.5) / WEDGES),
    };
  });
}

const drawn = new Map<TierKey, { rim: Wedge[]; face: Wedge[] }>();

/** The metal of a tier, on the rim and on the face of its medallion. It is worked out once. */
export function metalSweeps(tier: TierKey) {
  const known = drawn.get(tier);
  if (known) return known;
  const {
    metal: [shine, base, shade, middle],
    rim,
  } = TIER_METALS[tier];
  const sweeps = {
    rim: sweep([50, 0.45 * BOX.height], 200, [
      [0, base],
      [0.14, rim],
      [0.28, shine],
      [0.42, rim],
      [0.56, base],
      [0.7, middle],
      [0.85, rim],
      [1, base],
    ]),
    face: sweep([50, 0.42 * BOX.height], 205, [
      [0, base],
      [0.2, middle],
      [0.4, shine],
      [0.6, base],
      [0.8, shade],
      [1, base],
    ]),
  };
  drawn.set(tier, sweeps);
  return sweeps;
}

/** A shield with six corners, `inset` from the edge of the box. */
export function shield(inset: number): string {
  const [start, end] = [inset, BOX.width - inset];
  const height = BOX.height - 2 * inset;
  const [shoulder, hip] = [inset + 0.13 * height, inset + 0.55 * height];
  const corners: Point[] = [
    [50, inset],
    [end, shoulder],
    [end, hip],
    [50, inset + height],
    [start, hip],
    [start, shoulder],
  ];
  return `M${corners.map((corner) => corner.join(' ')).join('L')}Z`;
}
