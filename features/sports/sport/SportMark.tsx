import { View } from 'react-native';

import type { Sport } from '@/data/sports/records';
import { IconChip, Photo } from '@/shell/uiKit';
import { colors, radius } from '@/theme';

import { DEFAULT_VISUAL, visualOf } from './sportVisuals';

interface Props {
  sport: Sport | undefined;
  size: number;
  /** For the brand's ground. */
  onBrand?: boolean;
}

/** A sport's picture, or its icon. */
export function SportMark({ sport, size, onBrand = false }: Props) {
  const { icon, bg, fg } = sport ? visualOf(sport.name) : DEFAULT_VISUAL;
  return (
    <View style={{ width: size, height: size, borderRadius: radius.md, overflow: 'hidden' }}>
      <Photo uri={sport?.imageUrl}>
        <IconChip
          name={icon}
          size={size}
          background={onBrand ? colors.brandFillStrong : bg}
          color={onBrand ? colors.gold : fg}
        />
      </Photo>
    </View>
  );
}
