import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Coordinates } from '../position/position';

/** The visible part of the map: its center, and its height and width in degrees. */
export type MapRegion = Coordinates & { latitudeDelta: number; longitudeDelta: number };

/** A pin on the map. */
export type MapMarker = {
  id: string;
  coordinate: Coordinates;
  /** The marker's name for screen readers. */
  label: string;
  /** The pin. The middle of its bottom edge marks the coordinate. */
  content: ReactNode;
  /** Puts the marker above the others. On Android, a marker keeps its old `content` until this changes. */
  isFocused?: boolean;
};

/** The methods of the map's `ref`. */
export type MapHandle = { animateToRegion(region: MapRegion, durationMs: number): void };

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  initialRegion: MapRegion;
  markers: MapMarker[];
  showsUserLocation?: boolean;
  /** If false, the map ignores touches. */
  interactive?: boolean;
  /** Called when the map is ready. Before this, `animateToRegion` may have no effect. */
  onReady?: () => void;
  onMarkerPress?: (id: string) => void;
  onRegionChangeComplete?: (region: MapRegion) => void;
  onDoublePress?: () => void;
  /** The map's name for screen readers. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
