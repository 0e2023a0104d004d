export type MapPoint = { latitude: number; longitude: number };

/** A window on the map: its centre, and its height and width, all in degrees. */
export type MapRegion = MapPoint & { latitudeDelta: number; longitudeDelta: number };

export type MapViewProps = {
  /** Read once, when the map first shows. */
  initialRegion: MapRegion;
  /** Hears of the new centre each time a move has ended. A tap moves the map to the point tapped. */
  onCenterChange: (center: MapPoint) => void;
  label: string;
  dark: boolean;
  /** For the ground that a browser draws in place of map pictures. */
  colors: { ground: string; line: string; text: string };
};
