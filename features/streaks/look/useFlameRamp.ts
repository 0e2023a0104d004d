import { colors } from '@/theme';
import { flameRamp } from '@/theme/tierMetals';

/** The colours of a flame, from the club's gold. */
export const useFlameRamp = () => flameRamp(colors.gold, colors.goldDeep);
