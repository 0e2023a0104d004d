/*
 * Draws a circle filled with one colour whose opacity changes with the distance from its centre.
 */
import { useId } from 'react';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';

interface Props {
  size: number;
  color: string;
  /** Opacity by distance: 0 is the centre, 1 the edge. */
  stops: readonly (readonly [offset: number, opacity: number])[];
}

/** A round, soft light. */
export function Glow({ size, color, stops }: Props) {
  // A separate id for each instance keeps several glows on a page from using one another's
  // gradient.
  const light = useId();
  return (
    <Svg width={size} height={size}>
      <Defs>
        <RadialGradient id={light} cx="50%" cy="50%" r="50%">
          {stops.map(([offset, opacity]) => (
            <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
          ))}
        </RadialGradient>
      </Defs>
      <Circle cx={size / 2} cy={size / 2} r={size / 2} fill={`url(#${light})`} />
    </Svg>
  );
}
