import type { OrderRecord } from '@corvane/core';
import { StoreLocationCard } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { t } from '../../../locales/t';
import { capitalized } from '../../../theme/textStyle';
import { stageOf } from '../../../utils/orders/orderFacts';
import { deliveryStreet, getDeliveryAddressString } from '../../../utils/orders/orderTexts';
import { constructAddressLine } from '../../../utils/stores/address';

export function DeliveryAddressCard({ order }: { order: OrderRecord }) {
  const address = order.deliveryAddress;
  const cityLine =
    stageOf(order) === 'cancelled'
      ? getDeliveryAddressString(address, true)
      : constructAddressLine({ city: address?.city, state: address?.stateProvinceCode, zip: address?.postalCode });

  return (
    <StoreLocationCard
      caption={t('orders.orderDetails.deliveryOrder')}
      storeName={deliveryStreet(address)}
      storeAddress={cityLine}
      storeId=""
      shouldHideStoreStatus
      styles={OverRideDeliveryAddressStyles}
    />
  );
}

const OverRideDeliveryAddressStyles = StyleSheet.create({
  defaultCard: { alignItems: 'flex-start', borderWidth: 0, padding: 0, paddingHorizontal: 0, paddingVertical: 0 },
  storeName: { ...capitalized, textAlign: 'left' },
  ctaContainer: { display: 'none' },
});
