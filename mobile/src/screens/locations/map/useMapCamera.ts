import { EGeolocationOnMapEvent } from '@corvane/core';
import type { MapHandle } from '@corvane/platform';
import { use, useEffect, useRef, useState } from 'react';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { storePosition } from '../../../utils/stores/storePosition';
import { Store } from '../StoreProvider';

const ANIMATION_DURATION = 1000;

export function useMapCamera(showsStorePins: boolean) {
  const { storePins, selectedStore, nearestStore, initialRegion } = use(Store);
  const mapPosition = useAppSelector(select.geolocation.geolocationSelectedOnMap);
  const { event } = useAppSelector(select.geolocation.geolocationSelectedOnMapMeta);
  const ref = useRef<MapHandle>(null);
  const [isReady, setIsReady] = useState(false);

  const focused = storePins.find(({ store }) => showsStorePins && store.storeId === selectedStore)?.store;
  const nearest = event === EGeolocationOnMapEvent.ADDRESS_FIELD ? nearestStore : undefined;
  const store = event === EGeolocationOnMapEvent.MY_LOCATION ? undefined : (focused ?? nearest);
  // Despite its name, `initialRegion` also changes later, for example after a search.
  const { latitude, longitude } = storePosition(store) ?? initialRegion;
  const { latitudeDelta, longitudeDelta } = initialRegion;

  // Keep `mapPosition` as a dependency, so that a repeated search moves back a map that the customer has dragged.
  useEffect(() => {
    if (isReady)
      ref.current?.animateToRegion({ latitude, longitude, latitudeDelta, longitudeDelta }, ANIMATION_DURATION);
  }, [isReady, latitude, longitude, latitudeDelta, longitudeDelta, mapPosition]);

  return { ref, onReady: () => setIsReady(true) };
}
