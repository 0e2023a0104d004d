import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';

import { radius, themedValue, withAlpha } from '@/theme';

import { Pulsing } from './Pulsing';
import { Sheen } from './Sheen';

export type SkeletonTone = 'default' | 'brand';

export interface SkeletonProps {
  width?: DimensionValue;
  height?: number;
  rounded?: number;
  tone?: SkeletonTone;
  /** What is loading, for those who hear the screen. Without it the box is only drawn. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** A box in the place of content to come. All of them pulse in step. */
export function Skeleton({
  width = '100%',
  height = 12,
  rounded,
  tone = 'default',
  label,
  style,
}: SkeletonProps) {
  return (
    <Pulsing
      pointerEvents="none"
      {...(label ? loading(label) : HIDDEN)}
      style={[
        { width, height, borderRadius: rounded ?? Math.min(height / 2, radius.md), overflow: 'hidden' },
        style,
      ]}
    >
      <Sheen colors={shades[tone]} />
    </Pulsing>
  );
}

export const loading = (label: string) =>
  ({ accessible: true, accessibilityRole: 'progressbar', accessibilityLabel: label }) as const;

const HIDDEN = { 'aria-hidden': true, importantForAccessibility: 'no-hide-descendants' } as const;

const shades = themedValue((colors) => {
  const [soft, strong] = [withAlpha(colors.brandInk, 0.08), withAlpha(colors.brandInk, 0.16)];
  return {
    default: [soft, strong, soft],
    brand: [colors.brandFill, colors.brandFillStrong, colors.brandFill],
  } as Record<SkeletonTone, [string, string, string]>;
});
