import type { Translate } from '@/i18n/translator';
import type { IconName } from '@/shell/uiKit';
import { colors } from '@/theme';

import type { SlotState } from '../records/availability';

interface StateLook {
  tint: string;
  accent: string;
  glyph?: IconName;
  struck: boolean;
}

export const isBookable = (state: SlotState): boolean => state === 'free' || state === 'partial';

const GLYPHS: Partial<Record<SlotState, IconName>> = {
  partial: 'hourglass_bottom',
  full: 'close',
  closed: 'lock',
  taken: 'close',
  unpriced: 'help',
};

export function stateLook(state: SlotState): StateLook {
  const look = { glyph: GLYPHS[state], struck: !isBookable(state) && state !== 'unpriced' };
  if (state === 'free') return { ...look, tint: colors.surface, accent: colors.ink };
  if (state === 'partial') return { ...look, tint: colors.tintGold, accent: colors.accentInk };
  return { ...look, tint: colors.canvasAlt, accent: colors.mutedAlt };
}

export const stateLabel = (state: SlotState, t: Translate): string => t(`facilities.state.${state}`);
