import { fieldAt } from '../../rules/values/isRecord';
import {
  all,
  both,
  listOf,
  number,
  partial,
  record,
  records,
  type Shape,
  shownText,
  text,
  texts,
  time,
  times,
  unified,
} from './shape';
import { storeFields } from './storeShapes';

const line: Shape = (...args) => lineFields(...args);
export const lines = listOf(line);
export const lineFields = both(
  record({
    productId: text,
    quantity: number,
    childItems: lines,
    modifierGroups: listOf(record({ productId: text, modifiers: lines })),
    offers: listOf(partial(all(text, 'id', 'userOfferId', 'code'))),
  }),
  partial({
    ...all(number, 'lineItemId', 'price', 'discountableQuantity', 'discountedPrice'),
    menuId: text,
    ...all(shownText, 'displayName', 'description'),
  }),
);

/** Some servers send what a discount takes off as a negative amount. */
const saving: Shape = (value, reportLeftOut) => {
  const amount = number(value, reportLeftOut);
  return typeof amount === 'number' ? Math.abs(amount) : undefined;
};

/**
 * Some servers list only the discounts that they have taken off, and say no more about it. Others say of a refused one what
 * it would have been worth.
 */
function withOutcome(discount: Record<string, unknown>) {
  const success = fieldAt(discount, 'applied', 'success') ?? true;
  return { ...discount, applied: { success }, ...(success === false && { amount: 0, appliedItems: [] }) };
}

export const bill = both(
  record({
    ...all(number, 'total', 'subTotal', 'tax'),
    items: lines,
    fees: listOf(partial({ amount: number, ...all(shownText, 'name', 'legalDisclaimer') })),
    discounts: listOf(
      unified(
        withOutcome,
        partial({
          ...all(text, 'code', 'promocode'),
          name: shownText,
          amount: saving,
          appliedItems: listOf(partial({ menuItemId: text, amount: saving, ...all(number, 'lineItemId', 'quantity') })),
        }),
      ),
    ),
  }),
  partial({ idempotentId: text, ...all(number, 'driverTip', 'serverTip') }),
);

/** Some servers send a single text in place of a list. */
const notes: Shape = (value, reportLeftOut) =>
  texts(typeof value === 'string' ? [value].filter(Boolean) : value, reportLeftOut);

export const storeLocation = partial({ locationId: text });
export const order = unified(
  // The app finds orders by `confirmationNumber`, and asks the back end for them by that value. So it must be the `orderId`,
  // whatever number a list sends.
  (order) => ({ ...order, confirmationNumber: order.orderId ?? order.confirmationNumber }),
  both(
    bill,
    partial({
      ...all(text, 'orderId', 'confirmationNumber', 'customerId', 'orderStatus', 'displayStatus'),
      ...all(time, 'created', 'pickupTime'),
      storeData: partial(storeFields),
      fulfillment: partial({
        pickupTime: time,
        storeLocation,
        locationId: text,
        ...all(notes, 'instructions', 'pickupInstructions'),
      }),
      instructions: notes,
      appliedTips: partial(all(number, 'driverTip', 'serverTip')),
      multiplePayments: records,
    }),
  ),
);
export const orders = listOf(order);

export const discount = both(record({ items: lines }), partial(all(number, 'discountedPrice', 'subTotal')));
export const timeSlots = partial(all(record({ times }), 'PICKUP', 'DELIVERY'));
/** It stands before the amount: "$1". */
export const currencySign: Shape = (value) => (value === 'USD' ? '$' : value);
export const tipFields = { id: text, text: shownText, ...all(number, 'amount', 'percent'), currency: currencySign };
