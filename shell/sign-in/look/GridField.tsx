/*
 * Fills its area with a repeating square grid and fades it through a radial mask. The last Rect
 * joins the two: its fill names the pattern, and its mask names the fade.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, Mask, Path, Pattern, RadialGradient, Rect, Stop } from 'react-native-svg';

import { authTheme } from './authTheme';

/**
 * Each tile draws only its top and left edges; the neighbouring tiles supply the rest, so no line
 * is drawn twice.
 */
const CELL = 46;

/** A faint grid that fades out around the crest. */
export function GridField() {
  // The ids must be unique on the page, since url(#…) looks them up by name.
  const [grid, fade, mask] = [useId(), useId(), useId()];
  return (
    <Svg width="100%" height="100%" style={styles.grid}>
      <Defs>
        <Pattern id={grid} width={CELL} height={CELL} patternUnits="userSpaceOnUse">
          <Path d={`M ${CELL} 0 H 0 V ${CELL}`} stroke={authTheme.gridLine} strokeWidth={1} fill="none" />
        </Pattern>
        <RadialGradient id={fade} cx="50%" cy="34%" r="72%">
          <Stop offset={0.08} stopColor="white" stopOpacity={1} />
          <Stop offset={1} stopColor="white" stopOpacity={0} />
        </RadialGradient>
        <Mask id={mask}>
          <Rect width="100%" height="100%" fill={`url(#${fade})`} />
        </Mask>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${grid})`} mask={`url(#${mask})`} />
    </Svg>
  );
}

const styles = StyleSheet.create({ grid: { position: 'absolute', top: 0, start: 0 } });
