import { Platform, View } from 'react-native';
import type { ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { toQR } from 'toqr';

import { colors, luminance, radius } from '@/theme';

/** How much of a code may be lost and it is still read: 15 %. */
const MEDIUM = 0;

/** A browser that darkens sites would leave dark on dark. */
const ownColors = Platform.select({
  web: { colorScheme: 'only light', forcedColorAdjust: 'none' } as ViewStyle,
});

interface Props {
  text: string;
  size: number;
}

/** A text for scanners. It says nothing to those who hear the screen, so its owner does. */
export function QrCode({ text, size }: Props) {
  const modules = toQR(text, MEDIUM);
  const width = Math.sqrt(modules.length);
  // Few scanners read light on dark, which a club's colours would give if their ground is a light one.
  const [dark, light] = [colors.navyDeep, colors.onBrand].sort((a, b) => luminance(a) - luminance(b));
  // The light around a code belongs to it.
  const margin = (4 / width) * size;
  return (
    <View style={[{ padding: margin, borderRadius: radius.lg, backgroundColor: light }, ownColors]}>
      <Svg width={size} height={size} viewBox={`0 0 ${width} ${width}`}>
        <Path d={darkRuns(modules, width)} fill={dark} />
      </Svg>
    </View>
  );
}

/** Neighbours in a row make one rectangle: between single squares thin lines would show. */
function darkRuns(modules: Uint8Array, width: number): string {
  let path = '';
  for (let start = 0; start < modules.length; start += 1) {
    if (!modules[start]) continue;
    const rowEnd = start - (start % width) + width;
    let end = start + 1;
    while (end < rowEnd && modules[end]) end += 1;
    path += `M${start % width} ${Math.floor(start / width)}h${end - start}v1h${start - end}z`;
    start = end - 1;
  }
  return path;
}
