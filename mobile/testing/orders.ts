import { EOrderOption, type OrderRecord } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { openScreen } from './openScreen';
import type { AppOptions } from './startApp';

/** The value of an order's field `fulfillment` that makes the order a delivery. */
export const DELIVERY = { fulfillmentType: EOrderOption.DELIVERY };

/** The id of the first order that a test adds to the sandbox. Further orders get the next numbers. */
export const FIRST_ORDER_ID = '450001';

/** The fields of an order, with values of any type. So tests can write enums as strings, or use invalid values. */
type OrderFields = { [Field in keyof OrderRecord]?: unknown };

/** The brands' ids in the sandbox, by the brands' names in the app. */
export const SANDBOX_BRAND_IDS = { Mervos: 'MERVOS', ZAQ: 'ZAQ', Nobix: 'NOBIX' } as const;

/** Opens the orders tab for a customer who has only these orders. `orders` begins with the oldest one. */
export function openOrders(orders: OrderFields[], { before, ...visit }: AppOptions = {}) {
  const email = 'jo@example.com';
  const brand = SANDBOX_BRAND_IDS[visit.brand ?? 'Mervos'];

  return openScreen('ORDERS_SUMMARY', undefined, {
    signedIn: email,
    restaurant: true,
    ...visit,
    before(sandbox) {
      sandbox.profiles.change(brand, email, { firstName: 'Jo', lastName: 'Doe' });
      for (const order of orders) sandbox.orders.give(brand, email, order as Partial<OrderRecord>);
      before?.(sandbox);
    },
  });
}

/** Returns the title of the latest toast. */
export const lastToast = () => phone.toasts.at(-1)?.text1;
