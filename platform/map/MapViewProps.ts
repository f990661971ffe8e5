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
  /** Lies above the others. A phone renders the content anew only when this changes. */
  isFocused?: boolean;
};

export type MapHandle = { animateToRegion(region: MapRegion, durationMs: number): void };

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  initialRegion: MapRegion;
  markers: MapMarker[];
  showsUserLocation?: boolean;
  /** False makes the map a picture. */
  interactive?: boolean;
  /** Camera moves that are asked for before this call are lost. */
  onReady?: () => void;
  onMarkerPress?: (id: string) => void;
  onRegionChangeComplete?: (region: MapRegion) => void;
  onDoublePress?: () => void;
  /** What a screen reader calls the map. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
