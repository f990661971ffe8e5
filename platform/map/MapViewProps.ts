import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Coordinates } from '../position/position';

/** The visible part of the map: its center, and its height and width in degrees. */
export type MapRegion = Coordinates & { latitudeDelta: number; longitudeDelta: number };

export type MapMarker = {
  id: string;
  coordinate: Coordinates;
  /** The marker's name for screen readers. Browsers can also show it as a tooltip. */
  label: string;
  /**
   * What the marker looks like. The middle of its bottom edge is at `coordinate`. If an image is replaced, Android
   * may not show the new one until a change of `id` or `isFocused` creates a new marker.
   */
  content: ReactNode;
  /** Shows this marker in front of markers without `isFocused`. Set this for the selected restaurant, for example. */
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
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
