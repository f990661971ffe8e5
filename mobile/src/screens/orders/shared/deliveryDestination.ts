import type { OrderRecord } from '@corvane/core';
import { t } from '../../../locales/t';
import { stageOf } from '../../../utils/orders/orderFacts';
import { deliveryStreet, shortAddress } from '../../../utils/orders/orderTexts';

/**
 * Returns a message that the address is hidden for security. Used when the back end leaves the delivery address out of
 * an order.
 */
export const addressHiddenMessage = (order: OrderRecord) =>
  stageOf(order) === 'fulfilled'
    ? t('orders.orderDetails.missingFulfilledOrdersDeliveryAddressMsg')
    : t('orders.orderDetails.missingNotFulfilledOrdersDeliveryAddressMsg');

/**
 * Returns the delivery address, such as "77 W Madison, IL 60602". If the back end hides the address, returns a message
 * that says so.
 */
export const deliveryDestination = (order: OrderRecord): string =>
  shortAddress(
    deliveryStreet(order.deliveryAddress),
    order.deliveryAddress?.stateProvinceCode,
    order.deliveryAddress?.postalCode,
  ) || addressHiddenMessage(order);
