import { lazy, Suspense, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { MapViewProps } from './MapViewProps';

const LeafletMap = lazy(() => import('./LeafletMap'));

/**
 * Delays the map, because drawing it blocks the browser. The screen slides in and receives its first responses before.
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
