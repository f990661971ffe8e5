import { fieldAt, type StoreInfo } from '@corvane/core';
import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '../../config/navigation/navigationRef';
import type { LocationDetailsParams, LocationsParams } from '../../config/navigation/params/locations';
import { EAppRoutes, EModalScreens } from '../../config/navigation/routes';
import { waitForRoutes } from '../navigation/openTab';

/** If the list is already open, it keeps the params that this call doesn't set. */
export function openStoreList(params: LocationsParams = {}): void {
  navigationRef.current?.navigate(
    EAppRoutes.LOCATIONS_STACK,
    { screen: EModalScreens.LOCATIONS, params, pop: true, merge: true },
    { pop: true },
  );
}

const openList = () =>
  navigationRef.current?.getRootState()?.routes.find(({ name }) => name === EAppRoutes.LOCATIONS_STACK);

/** Also true for a store's details, and while another page covers them. */
export const isStoreListOpen = (): boolean => !!openList();

/** Doesn't wait for another list that a deep link opens later. */
export function waitUntilStoreListCloses(): Promise<void> {
  const list = openList();
  return waitForRoutes((routes) => routes.every(({ key }) => key !== list?.key));
}

/** Cancels a reorder that waits for the customer to choose a store. False if there is none. */
export function cancelReorder(): boolean {
  const stack = openList()?.state;
  const list = stack?.routes.find(({ name }) => name === EModalScreens.LOCATIONS);
  if (!list || !fieldAt(list.params, 'isReordering')) return false;
  const route = { target: stack?.key, source: list.key };
  navigationRef.current?.dispatch({ ...CommonActions.setParams({ isReordering: false }), ...route });
  return true;
}

/** Leaves out the store list, so that closing the details leads back to the previous page. */
export function openStoreDetails(item: StoreInfo, params?: Partial<LocationDetailsParams>): void {
  navigationRef.current?.navigate(EAppRoutes.LOCATIONS_STACK, {
    screen: EModalScreens.LOCATION_DETAILS,
    params: { ...params, item },
  });
}
