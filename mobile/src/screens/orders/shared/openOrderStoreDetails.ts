import { type OrderRecord, openMapForDirections, type StoreInfo } from '@corvane/core';
import { constructAddress } from '../../../utils/stores/address';
import { openStoreDetails } from '../../../utils/stores/openLocations';

/**
 * Opens the page with the details of an order's store. The order's copy of the store can lack some lists. They are
 * passed as empty lists.
 */
export function openOrderStoreDetails(store?: StoreInfo) {
  if (!store) return;
  const { locationServices = [], deliveryProviders = [] } = store;
  openStoreDetails({ ...store, locationServices, deliveryProviders });
}

/** Opens a map app with directions to the order's store. */
export function openDirections({ storeData }: OrderRecord, label = constructAddress(storeData)) {
  void openMapForDirections(storeData?.contactDetails?.latitude, storeData?.contactDetails?.longitude, label);
}
