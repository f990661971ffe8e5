import { type OrderRecord, openMapForDirections, type StoreInfo } from '@corvane/core';
import { constructAddress } from '../../../utils/stores/address';
import { openStoreDetails } from '../../../utils/stores/openLocations';

export function openOrderStoreDetails(store?: StoreInfo) {
  if (!store) return;
  // The order's copy of the store can lack these lists.
  const { locationServices = [], deliveryProviders = [] } = store;
  openStoreDetails({ ...store, locationServices, deliveryProviders });
}

/** Opens a map that shows the order's store, but no route to the store. */
export function showOrderStoreOnMap({ storeData }: OrderRecord, label = constructAddress(storeData)) {
  void openMapForDirections(storeData?.contactDetails?.latitude, storeData?.contactDetails?.longitude, label);
}
