import { isEmptyRecord, type RootState } from '@corvane/core';
import type { MapMarker } from '@corvane/platform';
import { use } from 'react';
import { shallowEqual } from 'react-redux';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_DELIVERY_PIN_DISPLAYED_ON_SEARCH } from '../../../config/features/locations';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { knownPosition, storePosition } from '../../../utils/stores/storePosition';
import { Store } from '../StoreProvider';
import { DeliveryPin, MapPin } from './MapPin';

function deliveryPosition(state: RootState) {
  const hasFoundPlace = !isEmptyRecord(select.geolocation.currentDeliveryLocationDetails(state));
  if (hasFoundPlace && isBrandIn(BRANDS_WITH_DELIVERY_PIN_DISPLAYED_ON_SEARCH)) {
    return knownPosition(select.geolocation.geolocationSelectedOnMap(state));
  }
  const address = select.user.deliveryAddress(state);
  return knownPosition({ latitude: address?.lat, longitude: address?.lng });
}

export function useMapMarkers(showsStorePins: boolean, isDelivery: boolean): MapMarker[] {
  const { storePins, selectedStore } = use(Store);
  const destination = useAppSelector((state) => (isDelivery ? deliveryPosition(state) : undefined), shallowEqual);

  const stores = (showsStorePins ? storePins : []).flatMap(({ store }, index) => {
    const coordinate = storePosition(store);
    if (!coordinate) return [];
    const isFocused = store.storeId === selectedStore;
    const label = [store.contactDetails?.addressLine1, store.contactDetails?.addressLine2].filter(Boolean).join(' ');
    const content = <MapPin isFocused={isFocused} number={index + 1} />;
    return { id: store.storeId, coordinate, label, isFocused, content };
  });
  if (!destination) return stores;

  const label = t('orders.orderDetails.deliveryAddress');
  return [...stores, { id: 'delivery', coordinate: destination, label, isFocused: true, content: <DeliveryPin /> }];
}
