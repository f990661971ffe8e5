import { type OrderRecord, openMapForDirections, type StoreInfo } from '@corvane/core';
import { constructAddress } from '../../../utils/stores/address';
import { openStoreDetails } from '../../../utils/stores/openLocations';

/**
 * Opens the details of an order's store. The copy of the store in an order can lack the lists that the details need.
 */
export function openOrderStoreDetails(store?: StoreInfo) {
  if (!store) return;
  const { locationServices = [], deliveryProviders = [] } = store;
  openStoreDetails({ ...store, locationServices, deliveryProviders });
}

export function openDirections({ storeData }: OrderRecord, label = constructAddress(storeData)) {
  void openMapForDirections(storeData?.contactDetails?.latitude, storeData?.contactDetails?.longitude, label);
}
