import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Coordinates } from '../position/position';

export type MapRegion = Coordinates & { latitudeDelta: number; longitudeDelta: number };

export type MapMarker = {
  id: string;
  coordinate: Coordinates;
  /** What a screen reader calls it. */
  label: string;
  /** Drawn with its bottom centre on the coordinate. */
  content: ReactNode;
};

export type MapHandle = { animateToRegion(region: MapRegion, durationMs: number): void };

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  initialRegion: MapRegion;
  markers: MapMarker[];
  showsUserLocation?: boolean;
  /** False makes the map a picture. */
  interactive?: boolean;
  onMarkerPress?: (id: string) => void;
  onRegionChangeComplete?: (region: MapRegion) => void;
  onDoublePress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
