import { type ComponentRef, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import NativeMap, { Marker } from 'react-native-maps';
import type { MapMarker, MapViewProps } from './MapViewProps';

/** If a pin's picture loads later, Android may not show it. Until then, Android redraws all pins, which is slow. */
const PICTURE_LOAD_MS = 500;

function Pin({ marker, onPress }: { marker: MapMarker; onPress: () => void }) {
  const pin = useRef<ComponentRef<typeof Marker>>(null);
  const [isLoading, setIsLoading] = useState(true);
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (!height) return;
    const timer = setTimeout(() => setIsLoading(false), PICTURE_LOAD_MS);
    return () => clearTimeout(timer);
  }, [height]);

  // Otherwise, Android could keep a pin's old number after a search. On iPhones, `redraw` does nothing.
  useEffect(() => {
    if (!isLoading) pin.current?.redraw();
  }, [isLoading, marker.content]);

  return (
    <Marker
      ref={pin}
      identifier={marker.id}
      coordinate={marker.coordinate}
      accessibilityLabel={marker.label}
      zIndex={marker.isFocused ? 1 : 0}
      tracksViewChanges={isLoading}
      // On iPhones, the pin's middle would be at the coordinate. Android puts its tip there, and ignores
      // `centerOffset`.
      centerOffset={{ x: 0, y: -height / 2 }}
      onPress={onPress}
    >
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{marker.content}</View>
    </Marker>
  );
}

export function MapView({ ref, markers, interactive = true, onReady, onMarkerPress, ...rest }: MapViewProps) {
  const map = useRef<NativeMap>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (region, durationMs) => map.current?.animateToRegion(region, durationMs),
  }));

  return (
    <NativeMap
      {...rest}
      ref={map}
      showsMyLocationButton={false}
      moveOnMarkerPress={false}
      pointerEvents={interactive ? 'auto' : 'none'}
      onMapReady={onReady}
    >
      {markers.map((marker) => (
        <Pin
          // Android may not show a pin's new image, so create a new pin.
          key={`${marker.id}_${marker.isFocused ? 'focused' : 'normal'}`}
          marker={marker}
          onPress={() => onMarkerPress?.(marker.id)}
        />
      ))}
    </NativeMap>
  );
}
