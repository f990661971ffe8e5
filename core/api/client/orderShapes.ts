import { fieldAt } from '../../rules/values/isRecord';
import {
  all,
  both,
  either,
  flag,
  listOf,
  number,
  recordOf,
  records,
  type Shape,
  shownText,
  text,
  texts,
  time,
  times,
  unified,
  wholeRecord,
} from './shape';
import { storeFields } from './storeShapes';

const line: Shape = (...args) => lineFields(...args);
export const lines = listOf(line);
export const lineFields = both(
  wholeRecord({
    productId: text,
    quantity: number,
    childItems: lines,
    modifierGroups: listOf(wholeRecord({ productId: text, modifiers: lines })),
    offers: listOf(recordOf(all(text, 'id', 'userOfferId', 'code'))),
  }),
  recordOf({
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
  const success = flag(fieldAt(discount, 'applied', 'success'), () => undefined) ?? true;
  return { ...discount, applied: { success }, ...(success === false && { amount: 0, appliedItems: [] }) };
}

export const bill = both(
  wholeRecord({
    ...all(number, 'total', 'subTotal', 'tax'),
    items: lines,
    fees: listOf(recordOf({ amount: number, ...all(shownText, 'name', 'legalDisclaimer') })),
    discounts: listOf(
      unified(
        withOutcome,
        recordOf({
          ...all(text, 'code', 'promocode'),
          name: shownText,
          amount: saving,
          appliedItems: listOf(
            recordOf({ menuItemId: text, amount: saving, ...all(number, 'lineItemId', 'quantity') }),
          ),
        }),
      ),
    ),
  }),
  recordOf({ idempotentId: text, ...all(number, 'driverTip', 'serverTip') }),
);

/** Some servers send a single text in place of a list. */
const notes: Shape = (value, reportLeftOut) =>
  texts(typeof value === 'string' ? [value].filter(Boolean) : value, reportLeftOut);

/** Of the hand-over. It can be read in milliseconds, too. */
const instant = either(time, number);

export const storeLocation = recordOf({ locationId: text });
export const order = unified(
  // The app finds orders by `confirmationNumber`, and asks the back end for them by that value. So it must be the `orderId`,
  // whatever number a list sends.
  (order) => ({ ...order, confirmationNumber: order.orderId ?? order.confirmationNumber }),
  both(
    bill,
    recordOf({
      ...all(text, 'orderId', 'confirmationNumber', 'customerId', 'orderStatus', 'displayStatus'),
      ...all(time, 'created', 'pickupTime'),
      storeData: recordOf(storeFields),
      fulfillment: recordOf({
        pickupTime: time,
        pickup: recordOf({ pickupTime: instant }),
        timeRange: recordOf({ startTime: instant }),
        storeLocation,
        locationId: text,
        ...all(notes, 'instructions', 'pickupInstructions'),
      }),
      instructions: notes,
      appliedTips: recordOf(all(number, 'driverTip', 'serverTip')),
      multiplePayments: records,
    }),
  ),
);
export const orders = listOf(order);

export const discount = both(wholeRecord({ items: lines }), recordOf(all(number, 'discountedPrice', 'subTotal')));
export const timeSlots = recordOf(all(wholeRecord({ times }), 'PICKUP', 'DELIVERY'));
/** It stands before the amount: "$1". */
export const currencySign: Shape = (value) => (value === 'USD' ? '$' : value);
export const tipFields = { id: text, text: shownText, ...all(number, 'amount', 'percent'), currency: currencySign };
