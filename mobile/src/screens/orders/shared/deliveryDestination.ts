import type { OrderRecord } from '@corvane/core';
import { t } from '../../../locales/t';
import { stageOf } from '../../../utils/orders/orderFacts';
import { deliveryStreet, shortAddress } from '../../../utils/orders/orderTexts';

/**
 * Says that the address is hidden for security purposes. The back end can leave the delivery address out of an order.
 */
export const hiddenAddressText = (order: OrderRecord) =>
  stageOf(order) === 'fulfilled'
    ? t('orders.orderDetails.missingFulfilledOrdersDeliveryAddressMsg')
    : t('orders.orderDetails.missingNotFulfilledOrdersDeliveryAddressMsg');

/**
 * Returns the delivery address in one line, such as "77 W Madison, Apt 4B, IL 60602". Without an address, returns
 * `hiddenAddressText`.
 */
export const deliveryDestination = (order: OrderRecord): string =>
  shortAddress(
    deliveryStreet(order.deliveryAddress),
    order.deliveryAddress?.stateProvinceCode,
    order.deliveryAddress?.postalCode,
  ) || hiddenAddressText(order);
