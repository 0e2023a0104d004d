import { Pill } from '@/shell/uiKit';
import { colors } from '@/theme';

export const PriceTag = ({ children }: { children: string }) => (
  <Pill label={children} color={colors.onGold} background={colors.gold} />
);
