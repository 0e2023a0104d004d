import type { ReactNode } from 'react';

export type MapPoint = { latitude: number; longitude: number };

/** A window on the map: its centre, and its height and width, all in degrees. */
export type MapRegion = MapPoint & { latitudeDelta: number; longitudeDelta: number };

export type MapPin = {
  id: string;
  /** Where its tip stands, in the middle of its foot. */
  point: MapPoint;
  height: number;
  label: string;
  onPress: () => void;
  picture: ReactNode;
  /** What the picture depends on: Android draws it once, and again only when this changes. */
  look: string;
};

export type MapLines = { legs: readonly (readonly MapPoint[])[]; color: string; width: number };

export type MapViewProps = {
  /** Read once, when the map first shows. */
  initialRegion: MapRegion;
  /** Where the map moves to, each time that there is another `id`. */
  goal?: { id: string; region: MapRegion };
  /** What lies over the map at its edges: a goal is shown between them. */
  covered?: { top: number; bottom: number };
  /**
   * For a map that picks a place: hears of the new centre each time a move has ended, and a tap moves the map to the
   * point tapped.
   */
  onCenterChange?: (center: MapPoint) => void;
  pins?: readonly MapPin[];
  /** Dashed, below the pins. */
  lines?: MapLines;
  label: string;
  dark: boolean;
  /** For the ground that a browser draws in place of map pictures. */
  colors: { ground: string; line: string; text: string };
};
