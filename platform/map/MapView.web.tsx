import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import type { MapViewProps } from './MapViewProps';

const LeafletMap = lazy(() => import('./LeafletMap'));

export function MapView({ style, testID, ...rest }: MapViewProps) {
  return (
    <View style={[{ backgroundColor: '#e9eee6', overflow: 'hidden' }, style]} testID={testID}>
      <Suspense>
        <LeafletMap {...rest} />
      </Suspense>
    </View>
  );
}
