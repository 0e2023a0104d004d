import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, Ellipse, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

interface Look {
  sky: [high: string, low: string];
  ground: string;
  stripe: string;
  /** What stands on the horizon, and the lines on the ground. */
  skyline: string;
  lines?: string;
}

/** Pictures of the club that the app draws itself, each for a place or a time of day. */
const SCENES = {
  pitch: {
    sky: ['#7FB8DF', '#E6F1F4'],
    ground: '#3E8E4E',
    stripe: '#4BA05C',
    skyline: 'M0 190V150H60V130H120V150H280V120H340V150H400V190Z',
    lines: 'M200 190V300M20 205H380',
  },
  pool: {
    sky: ['#9FD3E6', '#F1F7F2'],
    ground: '#2B7FB0',
    stripe: '#3B93C4',
    skyline: 'M0 190V165H400V190ZM40 165L80 120L120 165ZM290 165V125H360V165Z',
    lines: 'M70 190L30 300M140 190L120 300M210 190V300M280 190L300 300M340 190L390 300',
  },
  court: {
    sky: ['#F2B272', '#F8E3C2'],
    ground: '#B5633C',
    stripe: '#C2724A',
    skyline: 'M0 190V160H90V140H160V160H400V190Z',
    lines: 'M60 205H340L390 290H10ZM200 205V290M35 250H365',
  },
  hall: {
    sky: ['#2A4563', '#5E7F9F'],
    ground: '#C08A4E',
    stripe: '#CC9960',
    skyline: 'M0 190V90H400V190ZM30 110H110V150H30ZM160 110H240V150H160ZM290 110H370V150H290Z',
    lines: 'M200 190V300M0 245H400',
  },
  lawn: {
    sky: ['#F0A56B', '#FBE7C8'],
    ground: '#4D8B4A',
    stripe: '#5C9B57',
    skyline: 'M0 190C40 130 90 130 120 170C150 110 220 110 250 165C280 130 350 130 400 180V190Z',
  },
  night: {
    sky: ['#0F1B33', '#3D5A80'],
    ground: '#2F6E47',
    stripe: '#397D52',
    skyline: 'M0 190V140H400V190ZM50 140V60H58V140ZM342 140V60H350V140ZM34 50H74V66H34ZM326 50H366V66H326Z',
    lines: 'M200 190V300M20 205H380',
  },
} satisfies Record<string, Look>;

export type Scene = keyof typeof SCENES;

const PREFIX = 'scene:';
export const sceneAddress = (scene: Scene): string => PREFIX + scene;

export function sceneOf(address: string): Scene | undefined {
  const name = address.startsWith(PREFIX) ? address.slice(PREFIX.length) : '';
  return Object.keys(SCENES).find((scene): scene is Scene => scene === name);
}

/** Fills its parent. */
export function Scenery({ scene }: { scene: Scene }) {
  const id = useId();
  const { sky, ground, stripe, skyline, lines }: Look = SCENES[scene];
  return (
    <Svg
      aria-hidden
      width="100%"
      height="100%"
      viewBox="0 0 400 300"
      preserveAspectRatio="xMidYMid slice"
      style={StyleSheet.absoluteFill}
    >
      <LinearGradient id={id} x1="0%" y1="0%" x2="0%" y2="100%">
        <Stop offset={0} stopColor={sky[0]} />
        <Stop offset={1} stopColor={sky[1]} />
      </LinearGradient>
      <Rect width={400} height={300} fill={`url(#${id})`} />
      <Circle cx={235} cy={60} r={26} fill="#FFF3D6" opacity={0.85} />
      <Path d={skyline} fill="#17324D" fillRule="evenodd" opacity={0.75} />
      <Rect y={190} width={400} height={110} fill={ground} />
      <G fill={stripe}>
        <Path d="M60 190H120L70 300H-20ZM180 190H230L240 300H160ZM290 190H350L420 300H330Z" />
      </G>
      {lines && <Path d={lines} stroke="#FFFFFF" strokeWidth={3} strokeOpacity={0.75} fill="none" />}
      {lines && (
        <Ellipse
          cx={200}
          cy={245}
          rx={52}
          ry={17}
          stroke="#FFFFFF"
          strokeWidth={3}
          strokeOpacity={0.75}
          fill="none"
        />
      )}
    </Svg>
  );
}
