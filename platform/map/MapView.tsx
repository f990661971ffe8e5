import { type ComponentRef, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import NativeMap, { Marker } from 'react-native-maps';
import type { MapMarker, MapViewProps } from './MapViewProps';

/**
 * If a pin's picture loads later than this, Android may not show it. A longer time makes the map slow, because Android
 * redraws the pins until then.
 */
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

  // While `tracksViewChanges` is false, Android doesn't notice that a pin's number has changed. Without this call, the
  // pin could keep its old number after a search. On iPhones, `redraw` does nothing.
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
      // On iPhones, move the pin up, so that its tip is at the coordinate. Android ignores `centerOffset`, and puts the
      // tip there by default.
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
          // When `isFocused` changes, create a new pin. Otherwise, Android may not show its new image.
          key={`${marker.id}_${marker.isFocused ? 'focused' : 'normal'}`}
          marker={marker}
          onPress={() => onMarkerPress?.(marker.id)}
        />
      ))}
    </NativeMap>
  );
}
