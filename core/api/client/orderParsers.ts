import { fieldAt } from '../../rules/values/isRecord';
import {
  anyOf,
  boolean,
  chainParsers,
  dateOrTime,
  datesOrTimes,
  displayString,
  fieldsOfType,
  listOf,
  number,
  type Parser,
  preprocess,
  recordOf,
  strictRecord,
  string,
  strings,
} from './parsers';
import { storeFields } from './storeParsers';

const line: Parser = (...args) => lineParser(...args);
/** Parses the lines of an order: its products, with their quantities and modifiers. */
export const linesParser = listOf(line);
/** Parses one line of an order, or one product that the customer has saved as a favorite. */
export const lineParser = chainParsers(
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

function withOutcome(discount: Record<string, unknown>) {
  // Treat a discount without `success` as applied. Servers that omit this field don't list rejected discounts.
  const success = boolean(fieldAt(discount, 'applied', 'success'), () => undefined) ?? true;
  // Set the amount of a rejected discount to 0, because some servers send what the discount would have saved.
  return { ...discount, applied: { success }, ...(success === false && { amount: 0, appliedItems: [] }) };
}

/** Parses the fields that orders and price responses (tally) share, such as `total` and `items`. */
export const billParser = chainParsers(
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

/** Parses a pickup or delivery time, which is an ISO string or a number (milliseconds since 1970). */
const instant = anyOf(dateOrTime, number);

/** Parses the `storeLocation` of an order, which contains the restaurant's id. */
export const storeLocationParser = recordOf({ locationId: string });
export const orderParser = preprocess(
  // Replace the server's `confirmationNumber` with the `orderId`. The app later sends `confirmationNumber` as the
  // order's id, for example to cancel the order.
  (order) => ({ ...order, confirmationNumber: order.orderId ?? order.confirmationNumber }),
  chainParsers(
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
        ...fieldsOfType(
          string,
          'locationId',
          'fulfillmentType',
          'fulfillmentSubType',
          'deliveryTrackingURL',
          'statusUrl',
        ),
        ...fieldsOfType(stringOrStrings, 'instructions', 'pickupInstructions'),
      }),
      instructions: stringOrStrings,
      appliedTips: recordOf(fieldsOfType(number, 'driverTip', 'serverTip')),
      multiplePayments: listOf(recordOf(fieldsOfType(string, 'paymentType', 'maskedCardNumber', 'cardIssuer'))),
    }),
  ),
);
export const ordersParser = listOf(orderParser);

/** Parses the response with the bag's discounted prices. */
export const discountParser = chainParsers(
  strictRecord({ items: linesParser }),
  recordOf(fieldsOfType(number, 'discountedPrice', 'subTotal')),
);
export const timeSlotsParser = recordOf(fieldsOfType(strictRecord({ times: datesOrTimes }), 'PICKUP', 'DELIVERY'));
/** Parses a currency. Returns "$" for "USD", because the app shows this sign before the amount. */
export const currencySign: Parser = (value) => (value === 'USD' ? '$' : value);
/** The parsers for the fields of a tip. Pass them to `recordOf`. */
export const tipFields = {
  id: string,
  text: displayString,
  ...fieldsOfType(number, 'amount', 'percent'),
  currency: currencySign,
};
