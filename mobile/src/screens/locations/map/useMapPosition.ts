import { getUserCurrentGeolocationForMap, type StoreState } from '@corvane/core';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { slices } from '../../../store/appStore';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { knownPosition, storePosition } from '../../../utils/stores/storePosition';

/** Starts the map at the chosen store or the delivery address, and without either at the device. */
export function useMapPosition(isPermissionGranted: boolean, startsAtFirstListed: boolean) {
  const appStore = useStore<StoreState>();
  const { latitude, longitude } = useAppSelector(select.user.mapCenterPoint) ?? {};

  useEffect(() => {
    const firstListed = startsAtFirstListed ? storePosition(select.store.list(appStore.getState())[0]) : undefined;
    const position = firstListed ?? knownPosition({ latitude, longitude });
    if (position) appStore.dispatch(slices.geolocation.actions.setUserSearchGeocodedLocationForMap(position));
    else if (isPermissionGranted) appStore.dispatch(getUserCurrentGeolocationForMap());
  }, [appStore, isPermissionGranted, startsAtFirstListed, latitude, longitude]);
}
