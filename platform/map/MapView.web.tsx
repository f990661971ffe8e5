import { lazy, Suspense, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { MapViewProps } from './MapViewProps';

const LeafletMap = lazy(() => import('./LeafletMap'));

/**
 * How long the map is delayed. Rendering it blocks the browser, so the screen first slides in and handles its first
 * responses.
 */
const MAP_DELAY_MS = 500;

export function MapView({ style, testID, ...rest }: MapViewProps) {
  const [isTimeToDraw, setIsTimeToDraw] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsTimeToDraw(true), MAP_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={[{ backgroundColor: '#e9eee6', overflow: 'hidden' }, style]} testID={testID}>
      <Suspense>{isTimeToDraw ? <LeafletMap {...rest} /> : null}</Suspense>
    </View>
  );
}
