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
export const linesParser = listOf(line);
/** One line of an order, or one product that the customer has saved as a favorite. */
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

/** Some servers send a negative amount. */
const saving: Parser = (value, reportOmitted) => {
  const amount = number(value, reportOmitted);
  return typeof amount === 'number' ? Math.abs(amount) : undefined;
};

function withOutcome(discount: Record<string, unknown>) {
  // Servers that omit `success` don't list rejected discounts.
  const success = boolean(fieldAt(discount, 'applied', 'success'), () => undefined) ?? true;
  // For a rejected discount, some servers send the amount that it would have saved.
  return { ...discount, applied: { success }, ...(success === false && { amount: 0, appliedItems: [] }) };
}

/** The fields that orders and price responses (tally) share. */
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

/** Some servers send a single string instead of a list. */
const stringOrStrings: Parser = (value, reportOmitted) =>
  strings(typeof value === 'string' ? [value].filter(Boolean) : value, reportOmitted);

/** An ISO string, or a number (milliseconds since 1970). */
const instant = anyOf(dateOrTime, number);

export const storeLocationParser = recordOf({ locationId: string });
export const orderParser = preprocess(
  // The app later sends `confirmationNumber` as the order's id, for example to cancel the order.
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

export const discountParser = chainParsers(
  strictRecord({ items: linesParser }),
  recordOf(fieldsOfType(number, 'discountedPrice', 'subTotal')),
);
export const timeSlotsParser = recordOf(fieldsOfType(strictRecord({ times: datesOrTimes }), 'PICKUP', 'DELIVERY'));
/** The app shows this sign before the amount. */
export const currencySign: Parser = (value) => (value === 'USD' ? '$' : value);
export const tipFields = {
  id: string,
  text: displayString,
  ...fieldsOfType(number, 'amount', 'percent'),
  currency: currencySign,
};
