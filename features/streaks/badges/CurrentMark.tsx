import { Pill } from '@/shell/uiKit';
import { colors } from '@/theme';

export const CurrentMark = ({ label }: { label: string }) => (
  <Pill
    label={label.toUpperCase()}
    color={colors.onGold}
    background={colors.gold}
    style={{ alignSelf: 'center' }}
  />
);
