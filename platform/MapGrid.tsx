import { gridDegrees, latitudeOf, longitudeOf, xOf, yOf } from './mapProjection';
import type { MapWindow, Size } from './mapProjection';
import type { MapViewProps } from './MapView.types';

type Props = { view: MapWindow; size: Size; colors: MapViewProps['colors'] };

const ROOM = 96;

/** The lines of latitude and longitude in the window, each with its degrees. Only for the browser. */
export function MapGrid({ view: { x, y, world }, size: { width, height }, colors }: Props) {
  const halfX = width / world / 2;
  const halfY = height / world / 2;
  const across = gridDegrees(longitudeOf(x - halfX), longitudeOf(x + halfX), width, ROOM);
  const up = gridDegrees(latitudeOf(y + halfY), latitudeOf(y - halfY), height, ROOM);
  return (
    <svg
      width={width}
      height={height}
      direction="ltr"
      fontFamily="system-ui, sans-serif"
      fontSize={11}
      fill={colors.text}
      stroke="none"
    >
      {across.map((degrees) => {
        const left = width / 2 + (xOf(degrees) - x) * world;
        return (
          <g key={degrees}>
            <line x1={left} x2={left} y1={0} y2={height} stroke={colors.line} />
            <text x={left + 4} y={height - 8}>
              {`${degrees}°`}
            </text>
          </g>
        );
      })}
      {up.map((degrees) => {
        const top = height / 2 + (yOf(degrees) - y) * world;
        return (
          <g key={degrees}>
            <line x1={0} x2={width} y1={top} y2={top} stroke={colors.line} />
            <text x={8} y={top - 4}>
              {`${degrees}°`}
            </text>
          </g>
        );
      })}
    </svg>
  );
}
