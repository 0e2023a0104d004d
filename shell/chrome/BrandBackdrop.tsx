import { useIsFocused } from 'expo-router';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { activeAppearance, brandAssets } from '@/theme';
import { ACTIVE_BRAND_ID } from '@/theme/brands';
import { Picture } from '@/ui/base/Picture';

import { Turning } from './Turning';
import { useReduceMotion } from './useReduceMotion';

/** Two faint crests behind every page, turning so slowly that one only notices that it lives. */
export default function BrandBackdrop({ intensity = 1 }: { intensity?: number }) {
  const { width } = useWindowDimensions();
  const side = Math.round(width * 0.62);
  const away = -Math.round(side * 0.34);
  const opacity = (activeAppearance() === 'dark' ? 0.07 : 0.055) * intensity;
  const reduceMotion = useReduceMotion();
  const seen = useIsFocused();
  const turning = seen && !reduceMotion && ACTIVE_BRAND_ID !== 'ostrevel';

  const crest = { position: 'absolute', width: side, height: side, opacity } as const;
  const picture = <Picture source={brandAssets.crest} contentFit="contain" style={StyleSheet.absoluteFill} />;
  return (
    <View aria-hidden style={styles.backdrop}>
      <Turning duration={45_000} turning={turning} style={[crest, { top: away, end: away }]}>
        {picture}
      </Turning>
      <Turning backwards duration={60_000} turning={turning} style={[crest, { bottom: away, start: away }]}>
        {picture}
      </Turning>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
});
