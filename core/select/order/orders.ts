import { roundToCents } from '@corvane/format';
import type { OrderBasis, OrderRecord } from '../../domain/records/order';
import { getMenuSaving } from '../../rules/menu/products';
import { sumOf } from '../../rules/values/lists';
import type { RootState } from '../../store/RootState';
import { appliedDiscountsForTally } from '../bag/discounts';
import { derive, memoizeByArguments, NO_ITEMS } from '../derive';
import { products } from '../menu';
import { offersDiscounts, offersDiscountsExtended, tallyOriginal } from '../tally';
import { store } from '../user/chosenStore';
import { customerId } from '../user/customer';

export const orders = (state: RootState) => state.order;
/** Older orders may not be loaded yet. */
export const list = (state: RootState) => orders(state).orders ?? NO_ITEMS;
/** The parking space, by order id. `null` after an offline check-in, which the back end doesn't get. */
export const checkedInOffline = (state: RootState) => orders(state).checkedInOffline;

/** If true, don't let the customer edit the line. */
export const isLineBeingOrdered = (id: number) => (state: RootState) =>
  !!state.payment.approvedOrder?.orderData.products.some(({ lineItemId }) => lineItemId === id);

/** Read these values when the customer presses pay, because they may change during the payment. */
export const priceStoreAndCustomer = derive(
  [tallyOriginal, offersDiscountsExtended, store, customerId],
  (tally, discounts, store, customerId): OrderBasis => ({ tally, discounts, store, customerId }),
);

const timeOf = (order: OrderRecord) => order.submittedAt || order.created || '';

/** Newest first. */
export const recentList = memoizeByArguments((count: number) =>
  derive([list], (all) =>
    [...all].sort((a, b) => Number(timeOf(a) < timeOf(b)) - Number(timeOf(a) > timeOf(b))).slice(0, count),
  ),
);

export const byId = memoizeByArguments((id?: string) =>
  derive([list], (all) => all.find(({ confirmationNumber }) => !!id && confirmationNumber === id)),
);

export const byIdOrLatest = memoizeByArguments((id?: string) => (state) => byId(id)(state) ?? list(state)[0]);

/** `timestamp` is the time at which the customer pressed pay. Orders from the order history have none. */
export const byTimestamp = memoizeByArguments((timestamp?: number | null) =>
  derive([list], (all) => all.find((order) => timestamp != null && order.timestamp === timestamp)),
);

/** If the restaurant's coordinates are unknown, they are 0. */
export const storeDataByOrderId = memoizeByArguments((id?: string) =>
  derive([byId(id)], (order) => {
    const store = order?.storeData;
    const contact = store?.contactDetails;
    return {
      ...store,
      storeId: store?.storeId || order?.fulfillment?.storeLocation?.locationId,
      displayName: store?.displayName ?? '',
      contactDetails: {
        ...contact,
        latitude: contact?.latitude ?? 0,
        longitude: contact?.longitude ?? 0,
        addressLine1: contact?.addressLine1 ?? '',
        state: contact?.state ?? '',
        zip: contact?.zip ?? '',
        phone: contact?.phone ?? '',
      },
    };
  }),
);

const discountsOf = (order?: OrderRecord) => sumOf(order?.discounts, ({ amount }) => amount);

/** 0 if the order isn't loaded. */
export const offersDiscountsAmount = memoizeByArguments((id?: string) => derive([byId(id)], discountsOf));

/** What happy hours and promotions save on this order, by the current menu. Can be wrong for old orders. */
export const happyHourDiscount = memoizeByArguments((id?: string) =>
  derive([byId(id), products], (order, menu) =>
    roundToCents(sumOf(order?.items, (line) => getMenuSaving(line, menu[line.productId]) * (line.quantity ?? 1))),
  ),
);

/** Only the discounts that the back end has accepted when it calculated the price. */
export const appliedDiscountsForOrder = derive([appliedDiscountsForTally, offersDiscounts], (requested, priced) => {
  const discountDetails = requested?.discountDetails.filter(
    ({ code }) => priced.find((discount) => discount.code === code)?.applied?.success,
  );
  return requested && discountDetails?.length ? { ...requested, discountDetails } : undefined;
});
