import { EGeolocationOnMapEvent, NO_ITEMS, type StoreInfo, useNearestStore } from '@corvane/core';
import type { MapRegion } from '@corvane/platform';
import { createContext, type ReactNode, useState } from 'react';
import { DEFAULT_DELTA } from '../../config/constants/locations';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { knownPosition } from '../../utils/stores/storePosition';
import { type StoreListEntry, useStorePins } from './useStorePins';

const { ADDRESS_FIELD } = EGeolocationOnMapEvent;

const USA_LATITUDE = 30;
const USA_LONGITUDE = -99;
const USA_MAP_DELTA = 50;

const initialRegionFallback: MapRegion = {
  latitude: USA_LATITUDE,
  longitude: USA_LONGITUDE,
  latitudeDelta: USA_MAP_DELTA,
  longitudeDelta: USA_MAP_DELTA,
};

type StoreValue = {
  storePins: StoreListEntry[];
  initialRegion: MapRegion;
  nearestStore?: StoreInfo;
  /** The restaurant that is highlighted on the map and in the list. Empty until a restaurant is found. */
  selectedStore: string;
  setSelectedStore: (storeId: string) => void;
};

/** A React context, not a restaurant. Shared by the map and the list. */
export const Store = createContext<StoreValue>({
  storePins: NO_ITEMS,
  initialRegion: initialRegionFallback,
  selectedStore: '',
  setSelectedStore: () => {},
});

function useInitialRegion(): MapRegion {
  const position = knownPosition(useAppSelector(select.geolocation.geolocationSelectedOnMap));
  return position
    ? { ...position, latitudeDelta: DEFAULT_DELTA, longitudeDelta: DEFAULT_DELTA }
    : initialRegionFallback;
}

/** Provides the React context `Store`, not the Redux store. */
export function StoreProvider({ proposedStoreId, children }: { proposedStoreId?: string; children: ReactNode }) {
  const initialRegion = useInitialRegion();
  const nearestStore = useNearestStore(initialRegion);
  const storePins = useStorePins(nearestStore);

  // A restaurant closer than the chosen one. The app suggested it when the customer pressed checkout.
  const proposedStore = useAppSelector(select.store.list).find(({ storeId }) => storeId === proposedStoreId);
  // True if the map last moved to an address or a restaurant, and not to the customer's position.
  const hasMoved = useAppSelector(select.geolocation.geolocationSelectedOnMapMeta).event === ADDRESS_FIELD;

  const [selectedStore, setSelectedStore] = useState('');
  const [lastNearest, setLastNearest] = useState<StoreInfo>();
  // Until the nearest restaurant changes, for example after a search, keep the one that the customer has tapped.
  if (nearestStore && nearestStore !== lastNearest) {
    setLastNearest(nearestStore);
    const storeToHighlight = proposedStore && !hasMoved ? proposedStore : nearestStore;
    setSelectedStore(storeToHighlight.storeId);
  }

  return <Store value={{ storePins, initialRegion, nearestStore, selectedStore, setSelectedStore }}>{children}</Store>;
}
