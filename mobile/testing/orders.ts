import { EOrderOption, type OrderRecord } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { openScreen } from './openScreen';
import type { AppOptions } from './startApp';

/** For an order's field `fulfillment`. */
export const DELIVERY = { fulfillmentType: EOrderOption.DELIVERY };

/** The first order that a test adds to the sandbox. Further orders get the next numbers. */
export const FIRST_ORDER_ID = '450001';

/** Values of any type, so that tests can write enums as strings, or use invalid values. */
type OrderFields = { [Field in keyof OrderRecord]?: unknown };

export const SANDBOX_BRAND_IDS = { Mervos: 'MERVOS', ZAQ: 'ZAQ', Nobix: 'NOBIX' } as const;

/** The customer has only these orders. `orders` begins with the oldest one. */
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

export const lastToast = () => phone.toasts.at(-1)?.text1;
