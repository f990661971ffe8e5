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
/** Parses the lines of an order: its products, with their quantities and modifiers. */
export const linesParser = listOf(line);
/** Parses one line of an order. Favorites have the same fields. */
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

/** Parses the amount of a discount. Returns a positive number, although some servers send a negative one. */
const saving: Parser = (value, reportOmitted) => {
  const amount = number(value, reportOmitted);
  return typeof amount === 'number' ? Math.abs(amount) : undefined;
};

/**
 * Sets `applied.success` to true if it is missing, because servers that omit it only list discounts that were applied.
 * Sets the amount of a rejected discount to 0, because some servers send the amount that it would have had.
 */
function withOutcome(discount: Record<string, unknown>) {
  const success = boolean(fieldAt(discount, 'applied', 'success'), () => undefined) ?? true;
  return { ...discount, applied: { success }, ...(success === false && { amount: 0, appliedItems: [] }) };
}

/** Parses the amounts and the lines, which an order and its price (tally) have in common. */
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

/** Accepts a list of strings, and also a single string, which some servers send instead. */
const stringOrStrings: Parser = (value, reportOmitted) =>
  strings(typeof value === 'string' ? [value].filter(Boolean) : value, reportOmitted);

/** The pickup or delivery time, as an ISO string or in milliseconds. */
const instant = anyOf(dateOrTime, number);

/** Parses the field of an order that tells the restaurant's id. */
export const storeLocationParser = recordOf({ locationId: string });
export const orderParser = preprocess(
  // The app uses `confirmationNumber` to find orders and to request them from the back end. So it must equal the
  // `orderId`, even if the server sends another number.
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
        ...fieldsOfType(stringOrStrings, 'instructions', 'pickupInstructions'),
      }),
      instructions: stringOrStrings,
      appliedTips: recordOf(fieldsOfType(number, 'driverTip', 'serverTip')),
      multiplePayments: records,
    }),
  ),
);
export const ordersParser = listOf(orderParser);

/** Parses the discount of the bag. */
export const discountParser = allOf(
  strictRecord({ items: linesParser }),
  recordOf(fieldsOfType(number, 'discountedPrice', 'subTotal')),
);
export const timeSlotsParser = recordOf(fieldsOfType(strictRecord({ times: datesOrTimes }), 'PICKUP', 'DELIVERY'));
/** "USD" becomes "$", which is shown before the amount. */
export const currencySign: Parser = (value) => (value === 'USD' ? '$' : value);
/** The parsers for the fields of a suggested tip. */
export const tipFields = {
  id: string,
  text: displayString,
  ...fieldsOfType(number, 'amount', 'percent'),
  currency: currencySign,
};
