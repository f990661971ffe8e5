import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Coordinates } from '../position/position';

/** The map's center, height and width, in degrees. */
export type MapRegion = Coordinates & { latitudeDelta: number; longitudeDelta: number };

export type MapMarker = {
  id: string;
  coordinate: Coordinates;
  /** For screen readers. Browsers can also show it as a tooltip. */
  label: string;
  /** Centered above `coordinate`. Android may only show new content together with a new `id` or `isFocused`. */
  content: ReactNode;
  /** Shows this marker in front of the others. */
  isFocused?: boolean;
};

export type MapHandle = { animateToRegion(region: MapRegion, durationMs: number): void };

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  initialRegion: MapRegion;
  markers: MapMarker[];
  showsUserLocation?: boolean;
  /** If false, the map ignores touches. */
  interactive?: boolean;
  /** Before this, `animateToRegion` may have no effect. */
  onReady?: () => void;
  onMarkerPress?: (id: string) => void;
  onRegionChangeComplete?: (region: MapRegion) => void;
  onDoublePress?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
