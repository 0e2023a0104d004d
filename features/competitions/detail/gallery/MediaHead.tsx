import { Pill, SectionHead } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors } from '@/theme';

export const MediaHead = ({ icon, label, count }: { icon: IconName; label: string; count: number }) => (
  <SectionHead icon={icon} title={label}>
    <Pill label={count} color={colors.muted} background={colors.tintNeutral} />
  </SectionHead>
);
