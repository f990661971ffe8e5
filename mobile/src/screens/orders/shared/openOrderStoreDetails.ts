import { type OrderRecord, openMapForDirections, type StoreInfo } from '@corvane/core';
import { constructAddress } from '../../../utils/stores/address';
import { openStoreDetails } from '../../../utils/stores/openLocations';

/** Opens the details page of an order's restaurant. Does nothing if the restaurant is unknown. */
export function openOrderStoreDetails(store?: StoreInfo) {
  if (!store) return;
  const { locationServices = [], deliveryProviders = [] } = store;
  openStoreDetails({ ...store, locationServices, deliveryProviders });
}

/** Shows the order's restaurant in the phone's maps app, or on a web page with a map. */
export function showOrderStoreOnMap({ storeData }: OrderRecord, label = constructAddress(storeData)) {
  // Despite its name, `openMapForDirections` shows no directions, only the place on a map.
  void openMapForDirections(storeData?.contactDetails?.latitude, storeData?.contactDetails?.longitude, label);
}
