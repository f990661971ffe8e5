import type { OrderRecord } from '@corvane/core';
import { orderIdOf, storeIdOf } from '../../utils/orders/orderFacts';
import { shortStoreAddress } from '../../utils/orders/orderTexts';
import { useHandlePressQuestion } from './useHandlePressQuestion';

export const useOpenOrderStoreInfo = (order: OrderRecord) =>
  useHandlePressQuestion({
    storeName: order.storeData?.displayName,
    storeAddress: shortStoreAddress(order),
    storePhoneNumber: order.storeData?.contactDetails?.phone,
    orderId: orderIdOf(order),
    storeId: storeIdOf(order),
  });
