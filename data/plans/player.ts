import { asRecord, pickArray, pickId, pickString } from '@/core/server/readers';
import { namesOf, personName } from '@/data/shared/rows';
import { translator } from '@/i18n/translator';

/** Whom a plan is for. */
export interface PlanPlayer {
  playerId: string;
  playerName: string;
  playerImage: string;
  /** The number that the club knows the player by. */
  code: string;
  sports: string[];
}

/** The names in the first of the lists that is there. */
export const namesIn = (row: unknown, lists: readonly string[]): string[] =>
  namesOf(pickArray(row, lists), ['name', 'title', 'team_name', 'sport_name', 'label']);

export function toPlanPlayer(row: unknown): PlanPlayer {
  const nested = asRecord(asRecord(row)?.player);
  const player = nested ?? row;
  return {
    playerId: nested ? pickId(nested, ['id', 'player_id'], '') : pickId(row, ['player_id', 'player'], ''),
    playerName:
      personName(player, ['name', 'full_name', 'player_name'], '') ||
      pickString(row, ['player_name', 'name'], '—'),
    playerImage:
      pickString(player, ['icon_url', 'image_url', 'image', 'avatar', 'photo']) ||
      pickString(row, ['icon_url', 'image_url']),
    code: pickString(player, ['ID', 'external_id', 'player_code', 'code']),
    // The plan's own sport, not all that its player does.
    sports: namesOf(
      [pickString(row, ['sport', 'sports']) || namesIn(player, ['sports', 'sports_list'])].flat(),
    ),
  };
}

/** The calls that make a plan take a player only by a whole number. */
export function playerNumber(id: string): number {
  const number = Number(id);
  if (id.trim() === '' || !Number.isInteger(number)) throw new Error(translator.t('aiPlans.invalidPlayer'));
  return number;
}
