import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import NativeMap from 'react-native-maps';

import type { MapPoint, MapViewProps } from './MapView.types';

export default function MapSurface({ initialRegion, onCenterChange, label, dark }: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const center = useRef<MapPoint>(initialRegion);

  const report = ({ latitude, longitude }: MapPoint) => {
    // The system also reports the first view, rounded; that is no move and must not blur a stored point.
    const { latitude: oldLatitude, longitude: oldLongitude } = center.current;
    if (Math.hypot(latitude - oldLatitude, longitude - oldLongitude) < 1e-6) return;
    center.current = { latitude, longitude };
    onCenterChange(center.current);
  };

  return (
    <NativeMap
      ref={map}
      style={StyleSheet.absoluteFill}
      accessibilityLabel={label}
      initialRegion={initialRegion}
      onRegionChangeComplete={report}
      onPress={({ nativeEvent }) => map.current?.animateCamera({ center: nativeEvent.coordinate })}
      rotateEnabled={false}
      pitchEnabled={false}
      toolbarEnabled={false}
      userInterfaceStyle={dark ? 'dark' : 'light'}
    />
  );
}
