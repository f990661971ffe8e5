/*
 * Turns a short description of a past order into a full order record for an account. The row's
 * products are priced against the menu, its offers are built as of the moment of ordering, and
 * both go into the bill that `orderRecord` wraps in the back end's format. The creation time is
 * worked out first, because prices, offers and the pickup time depend on it.
 */
import {
  EOrderOption,
  type EOrderStatuses,
  EPaymentType,
  type Offer,
  type OrderPaymentSummary,
  type OrderRecord,
} from '@corvane/core/domain';
import { DateTime } from 'luxon';
import { BRANDS, type Brand } from '../brand';
import type { Catalog } from '../catalog/catalog';
import { idOf } from '../catalog/menu/Draft';
import { DAY, MINUTE } from '../durations';
import type { Account } from '../identity/accounts';
import { type OfferRow, offerFrom, toAutoDiscount } from '../offers/offerFrom';
import { AUTO_DISCOUNTS, OFFERS } from '../offers/sampleOffers';
import { promoCodesOf } from '../offers/samplePromoCodes';
import { VISA } from '../payments/sampleCards';
import { billFor } from '../pricing/bill';
import { priceFromMenu } from '../pricing/menuPrices';
import { standardLine } from '../pricing/standardLine';
import { orderRecord } from './orderRecord';
import { earliestTime } from './storeTimes';

/** An order at the brand's first restaurant, which `orderFromRow` converts to the back end's format. */
export type OrderRow = {
  daysAgo: number;
  /** In the restaurant's time zone. By default, the present time of day. */
  hour?: number;
  status?: EOrderStatuses;
  /** Quantities, keyed by product id. */
  food: Record<string, number>;
  /** A product that is no longer on the menu. The order contains one unit of it, besides `food`. */
  retired?: string;
  isDelivery?: boolean;
  isScheduled?: boolean;
  /**
   * An id from the brand's `OFFERS`. An id that matches no row adds no offer and raises no error;
   * the same goes for `code` and `automatic`.
   */
  offer?: string;
  code?: string;
  automatic?: string;
  /**
   * One entry for each payment. By default, a single wallet payment.
   */
  paidBy?: EPaymentType[];
};

const DELIVERY = {
  fulfillmentType: EOrderOption.DELIVERY,
  deliveryAddress: { line1: '55 West Monroe Street', city: 'Chicago', stateProvinceCode: 'IL', postalCode: '60603' },
  driverTip: 4,
  instructions: ['Leave at Door:||:Ring twice'],
};
const RETIRED_PRICE = 4.49;
/**
 * Two hours after the order was created. A scheduled order gets this time as it is, without going
 * through `earliestTime`.
 */
const SCHEDULED_AHEAD = 120 * MINUTE;

function paymentOf(paymentType: EPaymentType): OrderPaymentSummary {
  if (paymentType === EPaymentType.PAY_AT_LOCATION) return { paymentType };
  if (paymentType === EPaymentType.GIFT_CARD) return { paymentType, maskedCardNumber: '0025' };
  // Wallet and card payments alike show the sample Visa card, by its last four digits.
  return { paymentType, cardIssuer: VISA.network, maskedCardNumber: VISA.number.slice(-4) };
}

function offersOf({ offer, code, automatic }: OrderRow, brand: Brand, catalog: Catalog, now: number): Offer[] {
  // An undefined id equals no row's id, so a kind of offer that the order doesn't use yields an
  // empty list. `more` is spread last and overrides what `offerFrom` set.
  const from = (rows: OfferRow[], id: string | undefined, more?: Partial<Offer>) =>
    rows.filter((row) => row.id === id).map((row) => ({ ...offerFrom(row, brand, catalog, now), ...more }));
  return [
    ...from(OFFERS[brand], offer),
    ...from(promoCodesOf(brand), code, { promoCode: code }),
    ...from(AUTO_DISCOUNTS[brand], automatic).map(toAutoDiscount),
  ];
}

export function orderFromRow(
  row: OrderRow,
  orderId: string,
  account: Account,
  catalog: Catalog,
  now: number,
): OrderRecord {
  const { brand } = account;
  // Store ids start with the brand's position in `BRANDS`, counted from 1. The third brand's first
  // restaurant is 3001.
  const store = catalog.storeOf(brand, `${BRANDS.indexOf(brand) + 1}001`);
  const day = DateTime.fromMillis(now - row.daysAgo * DAY, { zone: store.storeTimezone });
  // Only the hour is replaced; the minutes remain those of `now`. If it is 12:10 at the
  // restaurant, `hour: 18` gives 18:10. Hour 0 counts as midnight, not as missing.
  const created = day.set({ hour: row.hour ?? day.hour }).toMillis();

  // Copied, because a retired product may be added below, and it must not appear on the catalog's
  // own menu.
  const menu = { ...catalog.menuOf(brand).products };
  const food = { ...row.food };
  if (row.retired) {
    const id = idOf(row.retired);
    menu[id] = { id, displayName: row.retired, defaultPrice: RETIRED_PRICE };
    food[id] = 1;
  }
  // Line ids run 101, 201, 301 and so on, in the order of `food`.
  const products = Object.entries(food).map(([id, quantity], position) =>
    standardLine(menu, id, position * 100 + 101, quantity),
  );
  const { lines } = priceFromMenu(products, menu, store, created);

  const orderData = row.isDelivery ? DELIVERY : { fulfillmentType: EOrderOption.PICKUP };
  const record = orderRecord({
    orderId,
    idempotentId: `${account.id}-${orderId}`,
    brand,
    account,
    created,
    store,
    time: row.isScheduled ? created + SCHEDULED_AHEAD : earliestTime(store, orderData.fulfillmentType, created),
    bill: billFor(brand, store, orderData.fulfillmentType, lines, offersOf(row, brand, catalog, created), menu),
    orderData: { ...orderData, isAsap: !row.isScheduled },
    payments: (row.paidBy ?? [EPaymentType.WALLET]).map(paymentOf),
  });
  // The status stays undefined if the row has none.
  return { ...record, orderStatus: row.status };
}
