import { EOrderOption, EOrderStatuses, EPaymentType, type OrderRecord } from '@corvane/core/domain';
import type { Brand } from '../brand';
import type { Catalog } from '../catalog/catalog';
import { DAY } from '../durations';
import type { Account } from '../identity/accounts';
import { VISA } from '../payments/sampleCards';
import { billFor } from '../pricing/bill';
import { priceFromMenu } from '../pricing/menuPrices';
import { standardLine } from '../pricing/standardLine';
import { orderRecord } from './orderRecord';
import { earliestTime } from './storeTimes';

const { FULFILLED, DELIVERED, CANCELLED } = EOrderStatuses;

type PastOrder = [daysAgo: number, status: EOrderStatuses, quantities: Record<string, number>];

const PAST_ORDERS: Record<Brand, PastOrder[]> = {
  MERVOS: [
    [2, FULFILLED, { 'hearth-classic-meal-medium': 1, 'apple-hand-pie': 1 }],
    [9, DELIVERED, { 'pitmaster-brisket': 2, 'corkscrew-fries-large': 1, 'mocha-malt-shake-medium': 2 }],
    [16, CANCELLED, { 'mini-roast': 3 }],
    [40, FULFILLED, { 'hot-honey-chicken': 1, 'cloudy-lemonade-large': 1 }],
  ],
  ZAQ: [
    [2, FULFILLED, { 'bone-in-wings-10': 1, 'sideline-fries-regular': 1 }],
    [9, DELIVERED, { 'boneless-bites-20': 1, 'pretzel-bats': 1, 'fountain-cola-large': 2 }],
    [16, CANCELLED, { 'rookie-burger': 1 }],
    [40, FULFILLED, { 'title-game-bundle': 1, 'fudge-brownie': 1 }],
  ],
  NOBIX: [
    [2, FULFILLED, { 'cruiser-combo-medium': 1, 'soft-serve-cone': 1 }],
    [9, DELIVERED, { 'chili-hot-rod': 2, 'potato-pops-large': 1, 'blue-comet-slush-large': 2 }],
    [16, CANCELLED, { 'corn-dog': 3 }],
    [40, FULFILLED, { 'crispy-coupe': 1, 'vanilla-shake-medium': 1 }],
  ],
};

const HOME = { line1: '55 West Monroe Street', city: 'Chicago', stateProvinceCode: 'IL', postalCode: '60603' };

export function sampleOrders(account: Account, catalog: Catalog, now: number): OrderRecord[] {
  const { brand } = account;
  const { products: menu } = catalog.menuOf(brand);
  const [store] = catalog.storesOf(brand);
  if (!store) return [];

  return PAST_ORDERS[brand].map(([daysAgo, orderStatus, quantities], index) => {
    const created = now - daysAgo * DAY;
    const products = Object.entries(quantities).map(([productId, quantity], position) =>
      standardLine(menu, productId, position * 100 + 101, quantity),
    );
    const orderData =
      orderStatus === DELIVERED
        ? {
            fulfillmentType: EOrderOption.DELIVERY,
            deliveryAddress: HOME,
            driverTip: 4,
            instructions: ['Leave at my door'],
          }
        : { fulfillmentType: EOrderOption.PICKUP };
    const { lines } = priceFromMenu(products, menu, store, created);
    const record = orderRecord({
      orderId: String(400_100 - index),
      idempotentId: `${account.id}-past-${index}`,
      brand,
      account,
      created,
      store,
      time: earliestTime(store, orderData.fulfillmentType, created),
      bill: billFor(brand, store, orderData.fulfillmentType, lines, []),
      orderData: { ...orderData, isAsap: true },
      payments: [
        { paymentType: EPaymentType.WALLET, cardIssuer: VISA.network, maskedCardNumber: VISA.number.slice(-4) },
      ],
    });
    return { ...record, orderStatus };
  });
}
