import { fieldAt, type StoreInfo } from '@corvane/core';
import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '../../config/navigation/navigationRef';
import type { LocationDetailsParams, LocationsParams } from '../../config/navigation/params/locations';
import { EAppRoutes, EModalScreens } from '../../config/navigation/routes';
import { waitForRoutes } from '../navigation/openTab';

/** Opens the store list with its map. If the list is already open, it keeps the params that this call doesn't set. */
export function openStoreList(params: LocationsParams = {}): void {
  navigationRef.current?.navigate(
    EAppRoutes.LOCATIONS_STACK,
    { screen: EModalScreens.LOCATIONS, params, pop: true, merge: true },
    { pop: true },
  );
}

const openList = () =>
  navigationRef.current?.getRootState()?.routes.find(({ name }) => name === EAppRoutes.LOCATIONS_STACK);

export const isStoreListOpen = (): boolean => !!openList();

/** Resolves when the store list that is open now has closed, even if a link has opened another list in its place. */
export function waitUntilStoreListCloses(): Promise<void> {
  const list = openList();
  return waitForRoutes((routes) => routes.every(({ key }) => key !== list?.key));
}

/**
 * Stops the open store list from adding a past order's items to the bag when the customer chooses a store. Returns true
 * if it would have added them.
 */
export function cancelReorder(): boolean {
  const stack = openList()?.state;
  const list = stack?.routes.find(({ name }) => name === EModalScreens.LOCATIONS);
  if (!list || !fieldAt(list.params, 'isReordering')) return false;
  const route = { target: stack?.key, source: list.key };
  navigationRef.current?.dispatch({ ...CommonActions.setParams({ isReordering: false }), ...route });
  return true;
}

/**
 * Opens a store's details without the store list, so that closing them leads back to the page from which they were
 * opened.
 */
export function openStoreDetails(item: StoreInfo, params?: Partial<LocationDetailsParams>): void {
  navigationRef.current?.navigate(EAppRoutes.LOCATIONS_STACK, {
    screen: EModalScreens.LOCATION_DETAILS,
    params: { ...params, item },
  });
}
