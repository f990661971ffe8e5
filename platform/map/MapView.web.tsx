import { lazy, Suspense, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { MapViewProps } from './MapViewProps';

const LeafletMap = lazy(() => import('./LeafletMap'));

/** Rendering the map blocks the browser, so let the screen open first. */
const MAP_DELAY_MS = 500;

/** Shows an imaginary town, because there is no tile server for browsers. */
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
