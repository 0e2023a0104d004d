import { between } from './random';

/** How well a player does, in per cent. */
export const performanceOf = (player: number) => between(40, 98, player, 131);
