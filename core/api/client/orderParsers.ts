import { fieldAt } from '../../rules/values/isRecord';
import {
  allOf,
  anyOf,
  boolean,
  dateOrTime,
  datesOrTimes,
  displayString,
  fieldsOfType,
  listOf,
  number,
  type Parser,
  preprocess,
  recordOf,
  records,
  strictRecord,
  string,
  strings,
} from './parsers';
import { storeFields } from './storeParsers';

const line: Parser = (...args) => lineParser(...args);
export const linesParser = listOf(line);
export const lineParser = allOf(
  strictRecord({
    productId: string,
    quantity: number,
    childItems: linesParser,
    modifierGroups: listOf(strictRecord({ productId: string, modifiers: linesParser })),
    offers: listOf(recordOf(fieldsOfType(string, 'id', 'userOfferId', 'code'))),
  }),
  recordOf({
    ...fieldsOfType(number, 'lineItemId', 'price', 'discountableQuantity', 'discountedPrice'),
    menuId: string,
    ...fieldsOfType(displayString, 'displayName', 'description'),
  }),
);

/** Some servers send what a discount takes off as a negative amount. */
const saving: Parser = (value, reportLeftOut) => {
  const amount = number(value, reportLeftOut);
  return typeof amount === 'number' ? Math.abs(amount) : undefined;
};

/**
 * Some servers list only the discounts that they have taken off, and say no more about it. Others say of a refused one what
 * it would have been worth.
 */
function withOutcome(discount: Record<string, unknown>) {
  const success = boolean(fieldAt(discount, 'applied', 'success'), () => undefined) ?? true;
  return { ...discount, applied: { success }, ...(success === false && { amount: 0, appliedItems: [] }) };
}

export const billParser = allOf(
  strictRecord({
    ...fieldsOfType(number, 'total', 'subTotal', 'tax'),
    items: linesParser,
    fees: listOf(recordOf({ amount: number, ...fieldsOfType(displayString, 'name', 'legalDisclaimer') })),
    discounts: listOf(
      preprocess(
        withOutcome,
        recordOf({
          ...fieldsOfType(string, 'code', 'promocode'),
          name: displayString,
          amount: saving,
          appliedItems: listOf(
            recordOf({ menuItemId: string, amount: saving, ...fieldsOfType(number, 'lineItemId', 'quantity') }),
          ),
        }),
      ),
    ),
  }),
  recordOf({ idempotentId: string, ...fieldsOfType(number, 'driverTip', 'serverTip') }),
);

/** Some servers send a single text in place of a list. */
const notes: Parser = (value, reportLeftOut) =>
  strings(typeof value === 'string' ? [value].filter(Boolean) : value, reportLeftOut);

/** Of the hand-over. It can be read in milliseconds, too. */
const instant = anyOf(dateOrTime, number);

export const storeLocationParser = recordOf({ locationId: string });
export const orderParser = preprocess(
  // The app finds orders by `confirmationNumber`, and asks the back end for them by that value. So it must be the `orderId`,
  // whatever number a list sends.
  (order) => ({ ...order, confirmationNumber: order.orderId ?? order.confirmationNumber }),
  allOf(
    billParser,
    recordOf({
      ...fieldsOfType(string, 'orderId', 'confirmationNumber', 'customerId', 'orderStatus', 'displayStatus'),
      ...fieldsOfType(dateOrTime, 'created', 'pickupTime'),
      storeData: recordOf(storeFields),
      fulfillment: recordOf({
        pickupTime: dateOrTime,
        pickup: recordOf({ pickupTime: instant }),
        timeRange: recordOf({ startTime: instant }),
        storeLocation: storeLocationParser,
        locationId: string,
        ...fieldsOfType(notes, 'instructions', 'pickupInstructions'),
      }),
      instructions: notes,
      appliedTips: recordOf(fieldsOfType(number, 'driverTip', 'serverTip')),
      multiplePayments: records,
    }),
  ),
);
export const ordersParser = listOf(orderParser);

export const discountParser = allOf(
  strictRecord({ items: linesParser }),
  recordOf(fieldsOfType(number, 'discountedPrice', 'subTotal')),
);
export const timeSlotsParser = recordOf(fieldsOfType(strictRecord({ times: datesOrTimes }), 'PICKUP', 'DELIVERY'));
/** It stands before the amount: "$1". */
export const currencySign: Parser = (value) => (value === 'USD' ? '$' : value);
export const tipFields = {
  id: string,
  text: displayString,
  ...fieldsOfType(number, 'amount', 'percent'),
  currency: currencySign,
};
