/*
 * Places a gold glow in the horizontal centre, at a given height, and lets it swell and brighten
 * slowly.
 */
import { StyleSheet } from 'react-native';

import { breathing, useMotion } from '@/ui/base/motion';
import { Moving } from '@/ui/base/Moving';
import { Glow } from '@/ui/surface/Glow';

import { authTheme } from './authTheme';

/**
 * At the larger pose a halo of 420 measures about 445.
 */
const BREATH = breathing(
  { opacity: 0.55, transform: [{ scale: 1 }] },
  { opacity: 0.9, transform: [{ scale: 1.06 }] },
  3500,
);

/** The light behind the crest. */
export function HeroHalo({ size, top }: { size: number; top: number }) {
  return (
    <Moving style={[styles.halo, { top }]} motion={useMotion(BREATH)}>
      <Glow size={size} color={authTheme.glowGold} stops={LIGHT} />
    </Moving>
  );
}

/**
 * The light ends at 0.66 of the radius: about 139 for a size of 420.
 */
const LIGHT = [
  [0, 0.26],
  [0.46, 0.05],
  [0.66, 0],
] as const;

const styles = StyleSheet.create({
  halo: { position: 'absolute', alignSelf: 'center', opacity: 0.75 },
});
