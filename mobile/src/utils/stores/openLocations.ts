import type { StoreInfo } from '@corvane/core';
import { navigationRef } from '../../config/navigation/navigationRef';
import type { LocationDetailsParams, LocationsParams } from '../../config/navigation/params/locations';
import { EAppRoutes, EModalScreens } from '../../config/navigation/routes';

/** Opens the map with the store list. One that is open already keeps what it was opened for. */
export function openStoreList(params: LocationsParams = {}): void {
  navigationRef.current?.navigate(
    EAppRoutes.LOCATIONS_STACK,
    { screen: EModalScreens.LOCATIONS, params, pop: true, merge: true },
    { pop: true },
  );
}

export const isStoreListOpen = (): boolean =>
  !!navigationRef.current?.getRootState()?.routes.some(({ name }) => name === EAppRoutes.LOCATIONS_STACK);

/** Opens one store's details, with no list beneath. */
export function openStoreDetails(item: StoreInfo, params?: Partial<LocationDetailsParams>): void {
  navigationRef.current?.navigate(EAppRoutes.LOCATIONS_STACK, {
    screen: EModalScreens.LOCATION_DETAILS,
    params: { ...params, item },
  });
}
