/*
 * Paints the dark scenery behind a screen and lays the screen's content over it in a centred
 * column. The variant picks the scenery: the landing one adds a grid and a halo and has its own
 * pair of glows, while the form one has only the gradient and another pair. The scenery is hidden
 * from screen readers and lets touches pass, so only the children can be read or tapped.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { useScreenInView } from '@/core/screenInView';
import { Glow } from '@/ui/surface/Glow';

import { authTheme } from './authTheme';
import { GridField } from './GridField';
import { HeroHalo } from './HeroHalo';

interface Props {
  variant?: 'landing' | 'form';
  children?: ReactNode;
}

/** Stands behind every signed-out screen and the lock screen. */
export function AuthBackground({ variant = 'landing', children }: Props) {
  const landing = variant === 'landing';
  // The light status bar is requested only while this screen is in view. Otherwise a screen still
  // mounted underneath would keep its light icons over a pale one.
  const inView = useScreenInView();
  return (
    <View style={styles.screen}>
      {/* A visitor leaves the landing screen below light ones. */}
      {inView && <StatusBar style="light" />}
      <View aria-hidden style={styles.scenery}>
        <LinearGradient
          colors={[authTheme.bgTop, authTheme.bgMid, authTheme.bgBottom]}
          locations={[0, 0.46, 1]}
          start={{ x: 0.518, y: 0 }}
          end={{ x: 0.482, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
        {landing && <GridField />}
        {landing && <HeroHalo size={420} top={74} />}
        <GlowLayer glows={landing ? LANDING_GLOWS : FORM_GLOWS} />
      </View>
      <View role="main" style={styles.column}>
        {children}
      </View>
    </View>
  );
}

interface PlacedGlow {
  color: string;
  radius: number;
  opacity: number;
  /** Where it has faded to nothing, as a part of the radius. */
  reach: number;
  /** Of the centre, from the edges of the screen. */
  place: Pick<ViewStyle, 'top' | 'bottom' | 'start' | 'end'>;
}

/**
 * Each list needs distinct colours, because GlowLayer uses the colour as the React key.
 */
const { glowBlue, glowGold } = authTheme;
const LANDING_GLOWS: PlacedGlow[] = [
  { color: glowBlue, radius: 160, opacity: 0.3, reach: 0.68, place: { start: 60, bottom: 40 } },
  { color: glowGold, radius: 150, opacity: 0.13, reach: 0.7, place: { end: 30, bottom: 184 } },
];
const FORM_GLOWS: PlacedGlow[] = [
  { color: glowGold, radius: 160, opacity: 0.2, reach: 0.66, place: { end: 70, top: 20 } },
  { color: glowBlue, radius: 150, opacity: 0.26, reach: 0.7, place: { start: 40, bottom: 40 } },
];

/**
 * The negative margin puts the centre, not the corner, at the given place. With start 60 and
 * radius 160 the box runs from -100 to 220, so its middle is at 60. A reach of 0.68 then ends the
 * light 0.68 × 160, about 109, from that centre.
 */
function GlowLayer({ glows }: { glows: PlacedGlow[] }) {
  return glows.map(({ color, radius, opacity, reach, place }) => (
    <View key={color} style={[styles.glow, place, { margin: -radius }]}>
      <Glow
        size={radius * 2}
        color={color}
        stops={[
          [0, opacity],
          [reach, 0],
        ]}
      />
    </View>
  ));
}

/**
 * Glows reach past the screen's edges, so the scenery has to clip them.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: authTheme.bg },
  scenery: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  glow: { position: 'absolute' },
  // A tablet or a desk gets no buttons as wide as itself.
  column: { flex: 1, width: '100%', maxWidth: 480, alignSelf: 'center' },
});
