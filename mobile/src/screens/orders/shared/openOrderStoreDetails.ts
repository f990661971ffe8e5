import { type OrderRecord, openMapForDirections, type StoreInfo } from '@corvane/core';
import { constructAddress } from '../../../utils/stores/address';
import { openStoreDetails } from '../../../utils/stores/openLocations';

/** The copy of a store that an order carries can lack the lists that the store's details page reads. */
export function openOrderStoreDetails(store?: StoreInfo) {
  if (!store) return;
  const { locationServices = [], deliveryProviders = [] } = store;
  openStoreDetails({ ...store, locationServices, deliveryProviders });
}

export function openDirections({ storeData }: OrderRecord, label = constructAddress(storeData)) {
  void openMapForDirections(storeData?.contactDetails?.latitude, storeData?.contactDetails?.longitude, label);
}
