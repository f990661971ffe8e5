import { EOrderOption, type OrderRecord } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { openScreen } from './openScreen';
import type { AppOptions } from './startApp';

export const DELIVERY = { fulfillmentType: EOrderOption.DELIVERY };

/** The sandbox numbers the orders that it is given from here on. */
export const FIRST_ORDER_ID = '450001';

/** Plain texts stand for the members of enums. */
type OrderFields = { [Field in keyof OrderRecord]?: unknown };

/** How the sandbox calls the brands. */
export const BRANDS = { Mervos: 'MERVOS', ZAQ: 'ZAQ', Nobix: 'NOBIX' } as const;

/** Opens the orders tab for a customer who has just these orders, the last of them on top. */
export function openOrders(orders: OrderFields[], { before, ...visit }: AppOptions = {}) {
  const email = 'jo@example.com';
  const brand = BRANDS[visit.brand ?? 'Mervos'];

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
