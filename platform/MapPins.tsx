import { Pressable } from 'react-native';

import { xOf, yOf } from './mapProjection';
import type { MapWindow, Size } from './mapProjection';
import type { MapPoint, MapViewProps } from './MapView.types';

type Props = { view: MapWindow; size: Size } & Pick<MapViewProps, 'pins' | 'lines'>;

/** What stands on the map, above its ground. Only for the browser. */
export function MapPins({ view: { x, y, world }, size: { width, height }, pins = [], lines }: Props) {
  const placed = ({ latitude, longitude }: MapPoint) => [
    width / 2 + (xOf(longitude) - x) * world,
    height / 2 + (yOf(latitude) - y) * world,
  ];
  return (
    <div style={{ position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' }}>
      {lines && (
        <svg width={width} height={height} fill="none" stroke={lines.color} strokeWidth={lines.width}>
          {lines.legs.map((leg, index) => (
            <polyline
              key={index}
              points={leg.map((point) => placed(point).join()).join(' ')}
              strokeDasharray="10 7"
              strokeLinecap="round"
            />
          ))}
        </svg>
      )}
      {pins.map(({ id, point, label, onPress, picture }) => {
        const [across, down] = placed(point);
        return (
          <div
            key={id}
            style={{
              position: 'absolute',
              inset: '0 auto auto 0',
              transform: `translate(${across}px, ${down}px) translate(-50%, -100%)`,
              pointerEvents: 'auto',
            }}
          >
            <Pressable role="button" aria-label={label} onPress={onPress}>
              {picture}
            </Pressable>
          </div>
        );
      })}
    </div>
  );
}
