import { type OrderRecord, openMapForDirections, type StoreInfo } from '@corvane/core';
import { constructAddress } from '../../../utils/stores/address';
import { openStoreDetails } from '../../../utils/stores/openLocations';

export function openOrderStoreDetails(store?: StoreInfo) {
  if (!store) return;
  const { locationServices = [], deliveryProviders = [] } = store;
  openStoreDetails({ ...store, locationServices, deliveryProviders });
}

export function showOrderStoreOnMap({ storeData }: OrderRecord, label = constructAddress(storeData)) {
  // Despite its name, `openMapForDirections` shows no directions, only the place on a map.
  void openMapForDirections(storeData?.contactDetails?.latitude, storeData?.contactDetails?.longitude, label);
}
