import type { OrderRecord } from '@corvane/core';
import { t } from '../../../locales/t';
import { stageOf } from '../../../utils/orders/orderFacts';
import { deliveryStreet, shortAddress } from '../../../utils/orders/orderTexts';

/** For an order whose delivery address the back end leaves out. */
export const addressHiddenMessage = (order: OrderRecord) =>
  stageOf(order) === 'fulfilled'
    ? t('orders.orderDetails.missingFulfilledOrdersDeliveryAddressMsg')
    : t('orders.orderDetails.missingNotFulfilledOrdersDeliveryAddressMsg');

/** Returns, for example, "77 W Madison, IL 60602", or a message that the back end hides the address. */
export const deliveryDestination = (order: OrderRecord): string =>
  shortAddress(
    deliveryStreet(order.deliveryAddress),
    order.deliveryAddress?.stateProvinceCode,
    order.deliveryAddress?.postalCode,
  ) || addressHiddenMessage(order);
