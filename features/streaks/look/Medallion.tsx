import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Platform, View } from 'react-native';
import Svg, { ClipPath, G, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';

import { activeAppearance, colors, withAlpha } from '@/theme';
import { LOCKED_MEDALLION, TIER_METALS } from '@/theme/tierMetals';
import type { TierKey } from '@/theme/tierMetals';

import { BOX, metalSweeps, shield } from './sweep';

interface Props {
  tier: TierKey;
  size: number;
  /** Of metal; pale until then. */
  earned: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Medallion({ tier, size, earned, style }: Props) {
  const id = useId();
  const paint = (name: string) => `url(#${id}${name})`;
  const height = Math.round(size * 1.15);
  const unit = BOX.width / size;
  const face = shield(Math.max(1, Math.round(size * 0.035)) * unit);
  const outline = shield(0);
  const sweeps = metalSweeps(tier);
  const shine = earned ? TIER_METALS[tier].metal[0] : LOCKED_MEDALLION.metal[0];
  const dark = earned ? TIER_METALS[tier].rim : LOCKED_MEDALLION.shade;
  // By night what isn't earned would outshine the metal.
  const pale = !earned && activeAppearance() === 'dark';
  const box = { ...BOX, x: 0, y: 0 };
  return (
    <View aria-hidden style={[{ width: size, height, opacity: pale ? 0.5 : 1 }, shadow(size, earned), style]}>
      <Svg width={size} height={height} viewBox={`0 0 ${BOX.width} ${BOX.height}`}>
        <ClipPath id={`${id}rim`}>
          <Path d={outline} />
        </ClipPath>
        <ClipPath id={`${id}face`}>
          <Path d={face} />
        </ClipPath>
        <LinearGradient id={`${id}glint`} x1="6%" y1="27%" x2="94%" y2="73%">
          <Stop offset={0.24} stopColor={shine} stopOpacity={0} />
          <Stop offset={0.43} stopColor={shine} stopOpacity={0.55} />
          <Stop offset={0.55} stopColor={shine} stopOpacity={0} />
        </LinearGradient>
        <LinearGradient id={`${id}bevel`} x1="0%" y1="0%" x2="0%" y2="100%">
          <Stop offset={0} stopColor={shine} stopOpacity={earned ? 0.5 : 0.6} />
          <Stop offset={0.14} stopColor={shine} stopOpacity={0} />
          <Stop offset={0.72} stopColor={dark} stopOpacity={0} />
          <Stop offset={1} stopColor={dark} stopOpacity={earned ? 0.5 : 0.36} />
        </LinearGradient>
        <RadialGradient id={`${id}bloom`} cx="34%" cy="20%" rx="70%" ry="55%" fx="34%" fy="20%">
          <Stop offset={0} stopColor={shine} stopOpacity={0.75} />
          <Stop offset={0.62} stopColor={shine} stopOpacity={0} />
        </RadialGradient>
        <Pale id={`${id}paleRim`} from={LOCKED_MEDALLION.rimLight} to={LOCKED_MEDALLION.rim} />
        <Pale id={`${id}paleFace`} from={LOCKED_MEDALLION.metal[0]} to={LOCKED_MEDALLION.metal[2]} />
        <G clipPath={paint('rim')}>
          {earned ? <Wedges of={sweeps.rim} /> : <Rect {...box} fill={paint('paleRim')} />}
        </G>
        <G clipPath={paint('face')}>
          {earned ? <Wedges of={sweeps.face} /> : <Rect {...box} fill={paint('paleFace')} />}
          <Rect {...box} fill={paint('glint')} />
          {earned && <Rect {...box} fill={paint('bloom')} />}
          <Rect {...box} fill={paint('bevel')} />
          <Path d={face} fill="none" stroke={shine} strokeOpacity={0.22} strokeWidth={unit} />
        </G>
      </Svg>
    </View>
  );
}

const Pale = ({ id, from, to }: { id: string; from: string; to: string }) => (
  <LinearGradient id={id} x1="20%" y1="0%" x2="80%" y2="100%">
    <Stop offset={0} stopColor={from} />
    <Stop offset={1} stopColor={to} />
  </LinearGradient>
);

const Wedges = ({ of }: { of: ReturnType<typeof metalSweeps>['rim'] }) =>
  of.map(({ path, fill }) => <Path key={path} d={path} fill={fill} />);

/** It falls from the shield, not from the box around it. */
function shadow(size: number, earned: boolean): ViewStyle {
  const [blur, drop] = [Math.max(3, 0.2 * size), Math.max(2, 0.11 * size)];
  const opacity = earned ? 0.2 : 0.14;
  return Platform.OS === 'web'
    ? { filter: `drop-shadow(0 ${drop}px ${blur / 2}px ${withAlpha(colors.ink, opacity)})` }
    : {
        shadowColor: colors.ink,
        shadowOpacity: opacity,
        shadowRadius: blur,
        shadowOffset: { width: 0, height: drop },
      };
}
