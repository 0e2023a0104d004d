import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { KeyboardEvent, PointerEvent } from 'react';

import { MapGrid } from './MapGrid';
import { MapPins } from './MapPins';
import { centerOf, moved, windowOf } from './mapProjection';
import type { MapMove, MapWindow, Size } from './mapProjection';
import type { MapViewProps } from './MapView.types';

const KEYS: Record<string, MapMove> = {
  ArrowLeft: { dx: 40 },
  ArrowRight: { dx: -40 },
  ArrowUp: { dy: 40 },
  ArrowDown: { dy: -40 },
  '+': { zoom: 1.5 },
  '-': { zoom: 1 / 1.5 },
};
/** A finger that travels less than this has tapped. */
const TAP = 6;

type Point = { x: number; y: number };

/** Without map pictures: a quiet ground with the lines of the globe, so that a place is found by its numbers. */
export default function MapSurface({
  initialRegion,
  goal,
  covered,
  onCenterChange,
  pins,
  lines,
  label,
  colors,
}: MapViewProps) {
  const box = useRef<HTMLDivElement>(null);
  const now = useRef<{ view: MapWindow; size: Size } | null>(null);
  const fingers = useRef(new Map<number, Point>());
  const travelled = useRef(0);
  const [shown, setShown] = useState<{ view: MapWindow; size: Size } | null>(null);

  const show = (view: MapWindow, size: Size) => {
    now.current = { view, size };
    setShown(now.current);
  };
  const move = (by: MapMove) => {
    if (now.current) show(moved(now.current.view, now.current.size, by), now.current.size);
  };
  const report = () => {
    if (now.current) onCenterChange?.(centerOf(now.current.view));
  };

  const fit = useEffectEvent((size: Size) =>
    show(now.current?.view ?? windowOf(goal?.region ?? initialRegion, size, covered), size),
  );
  const go = useEffectEvent(() => {
    if (goal && now.current) show(windowOf(goal.region, now.current.size, covered), now.current.size);
  });
  const turn = useEffectEvent((event: WheelEvent) => {
    event.preventDefault();
    move({ zoom: 2 ** (-event.deltaY / 300), ...fromMiddle(event, box.current) });
    report();
  });

  useEffect(() => {
    const element = box.current;
    if (!element) return;
    const observer = new ResizeObserver(() =>
      fit({ width: element.clientWidth, height: element.clientHeight }),
    );
    observer.observe(element);
    // Not through React, which can't keep the page itself from zooming.
    element.addEventListener('wheel', turn, { passive: false });
    return () => {
      observer.disconnect();
      element.removeEventListener('wheel', turn);
    };
  }, []);

  useEffect(() => go(), [goal?.id]);

  const down = (event: PointerEvent<HTMLDivElement>) => {
    // What is pressed keeps the pointer until it has travelled, so that a pin can be tapped.
    (event.target as Element).setPointerCapture(event.pointerId);
    if (fingers.current.size === 0) travelled.current = 0;
    fingers.current.set(event.pointerId, { x: event.clientX, y: event.clientY });
  };
  const drag = (event: PointerEvent<HTMLDivElement>) => {
    const before = fingers.current.get(event.pointerId);
    if (!before) return;
    const after = { x: event.clientX, y: event.clientY };
    travelled.current += distance(before, after);
    if (travelled.current >= TAP) event.currentTarget.setPointerCapture(event.pointerId);
    const other = [...fingers.current].find(([id]) => id !== event.pointerId)?.[1];
    fingers.current.set(event.pointerId, after);
    if (!other) return move({ dx: after.x - before.x, dy: after.y - before.y });
    // Of two fingers one stands still for this event: the map grows and shrinks around it.
    const zoom = distance(after, other) / Math.max(distance(before, other), 1);
    move({ zoom, ...fromMiddle({ clientX: other.x, clientY: other.y }, box.current) });
  };
  const up = (event: PointerEvent<HTMLDivElement>) => {
    if (!fingers.current.delete(event.pointerId) || fingers.current.size > 0) return;
    if (travelled.current < TAP && onCenterChange) {
      const { atX, atY } = fromMiddle(event, box.current);
      move({ dx: -atX, dy: -atY });
    }
    report();
  };
  const press = (event: KeyboardEvent) => {
    const by = KEYS[event.key];
    if (!by) return;
    event.preventDefault();
    move(by);
    report();
  };

  return (
    <div
      ref={box}
      role="application"
      aria-label={label}
      tabIndex={0}
      style={{
        position: 'absolute',
        inset: 0,
        touchAction: 'none',
        cursor: 'grab',
        background: colors.ground,
      }}
      onPointerDown={down}
      onPointerMove={drag}
      onPointerUp={up}
      onPointerCancel={up}
      onKeyDown={press}
    >
      {shown && <MapGrid view={shown.view} size={shown.size} colors={colors} />}
      {shown && (pins || lines) && <MapPins view={shown.view} size={shown.size} pins={pins} lines={lines} />}
    </div>
  );
}

function distance(a: Point, b: Point): number {
  return Math.hypot(a.x - b.x, a.y - b.y);
}

function fromMiddle(event: { clientX: number; clientY: number }, element: HTMLElement | null) {
  const { left, top, width, height } = element?.getBoundingClientRect() ?? new DOMRect();
  return { atX: event.clientX - left - width / 2, atY: event.clientY - top - height / 2 };
}
