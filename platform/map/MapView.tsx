import { useImperativeHandle, useRef } from 'react';
import NativeMap, { Marker } from 'react-native-maps';
import type { MapViewProps } from './MapViewProps';

export function MapView({ ref, markers, interactive = true, onMarkerPress, ...rest }: MapViewProps) {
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
    >
      {markers.map(({ id, coordinate, label, content }) => (
        <Marker
          key={id}
          identifier={id}
          coordinate={coordinate}
          accessibilityLabel={label}
          onPress={() => onMarkerPress?.(id)}
        >
          {content}
        </Marker>
      ))}
    </NativeMap>
  );
}
