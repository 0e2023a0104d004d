import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import NativeMap, { Marker, Polyline } from 'react-native-maps';
import { useReducedMotion } from 'react-native-reanimated';

import type { MapPoint, MapViewProps } from './MapView.types';

const DASHES = [10, 7];

export default function MapSurface({
  initialRegion,
  goal,
  covered,
  onCenterChange,
  pins = [],
  lines,
  label,
  dark,
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const center = useRef<MapPoint>(initialRegion);
  const [ready, setReady] = useState(false);
  const duration = useReducedMotion() ? 0 : 500;

  const go = useEffectEvent(() => {
    if (goal) map.current?.animateToRegion(goal.region, duration);
  });
  useEffect(() => {
    if (ready) go();
  }, [ready, goal?.id]);

  const report = ({ latitude, longitude }: MapPoint) => {
    // The system also reports the first view, rounded; that is no move and must not blur a stored point.
    const { latitude: oldLatitude, longitude: oldLongitude } = center.current;
    if (Math.hypot(latitude - oldLatitude, longitude - oldLongitude) < 1e-6) return;
    center.current = { latitude, longitude };
    onCenterChange?.(center.current);
  };

  return (
    <NativeMap
      ref={map}
      style={StyleSheet.absoluteFill}
      accessibilityLabel={label}
      initialRegion={initialRegion}
      mapPadding={covered && { ...covered, left: 0, right: 0 }}
      onMapReady={() => setReady(true)}
      onRegionChangeComplete={report}
      onPress={({ nativeEvent }) => {
        if (onCenterChange) map.current?.animateCamera({ center: nativeEvent.coordinate });
      }}
      rotateEnabled={false}
      pitchEnabled={false}
      toolbarEnabled={false}
      // Who looks for a place finds it by what lies around it; pins stand for themselves.
      showsPointsOfInterests={!!onCenterChange}
      userInterfaceStyle={dark ? 'dark' : 'light'}
    >
      {lines?.legs.map((leg, index) => (
        <Polyline
          key={index}
          coordinates={[...leg]}
          strokeColor={lines.color}
          strokeWidth={lines.width}
          lineDashPattern={DASHES}
          lineCap="round"
          geodesic
        />
      ))}
      {pins.map(({ id, look, point, height, onPress, picture }) => (
        <Marker
          // Android draws the picture once. On iPhones it lives, and all pins blink when one is exchanged.
          key={Platform.OS === 'ios' ? id : `${id} ${look}`}
          coordinate={point}
          // Apple's maps would put its middle on the point.
          centerOffset={{ x: 0, y: -height / 2 }}
          onPress={onPress}
        >
          {picture}
        </Marker>
      ))}
    </NativeMap>
  );
}
