/*
 * Gives each template category its icon, colours and translated name. One map serves both the
 * look-up and the list of categories on offer, so adding an entry changes both.
 */
import type { Translate } from '@/i18n/translator';
import type { IconName } from '@/shell/uiKit';
import { colors } from '@/theme';

interface Look {
  icon: IconName;
  color: string;
  background: string;
}

/**
 * The looks are functions so that colours are read at each look-up and not once when the module
 * loads. The order of entries is the order of WORKFLOW_CATEGORIES.
 */
const LOOKS = new Map<string, () => Look>([
  ['Sports Activities', () => ({ icon: 'groups', color: colors.blueDeep, background: colors.tintBlue })],
  [
    'Finance & Budget',
    () => ({ icon: 'attach_money', color: colors.accentInk, background: colors.tintGold }),
  ],
  ['Medical', () => ({ icon: 'medical_services', color: colors.red, background: colors.tintRed })],
  ['Youth Development', () => ({ icon: 'trending_up', color: colors.green, background: colors.tintGreen })],
  ['Marketing', () => ({ icon: 'campaign', color: colors.purple, background: colors.tintPurple })],
  ['Technical Support', () => ({ icon: 'build', color: colors.blue, background: colors.tintBlue })],
  ['Operations', () => ({ icon: 'shopping_cart', color: colors.orange, background: colors.tintOrange })],
]);

/** What the builder offers. The server keeps their English names. */
export const WORKFLOW_CATEGORIES = [...LOOKS.keys()];
export const categoryName = (category: string, t: Translate): string =>
  t.code('workflows.categoryName', category);

/**
 * The name must match exactly: 'Medical' finds its look, while 'medical' falls back to the neutral
 * one.
 */
export const lookOf = (category: string): Look =>
  LOOKS.get(category)?.() ?? { icon: 'account_tree', color: colors.brandInk, background: colors.tintNavy };
