import { themedValue } from '@/theme';

/** Behind the initials of those without a picture, in turn. */
export const AVATAR_PALETTE = themedValue((palette) => [
  palette.navy,
  palette.blueDeep,
  palette.green,
  palette.red,
  palette.purple,
  palette.orange,
]);
