import { lazy, Suspense } from 'react';

import type { MapPin, MapPoint, MapRegion, MapViewProps } from './MapView.types';

export type { MapPin, MapPoint, MapRegion, MapViewProps };

const MapSurface = lazy(() => import('./MapSurface'));

/** A map that fills its parent. Few screens have one, so its code comes when the first one opens. */
export function MapView(props: MapViewProps) {
  return (
    <Suspense fallback={null}>
      <MapSurface {...props} />
    </Suspense>
  );
}
