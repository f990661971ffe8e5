import { CheckoutErrorCode, EPaymentErrorCode, TALLY_EXCEPTION_CODE } from '../../domain/enums/errors';
import type { PriceChange, TallyErrorEntry, TallyErrorMeta } from '../../domain/records/tally';
import { fieldAt, isRecord, textAt } from '../values/isRecord';

type Entries = readonly TallyErrorEntry[];

const withReason =
  (...reasons: (string | undefined)[]) =>
  (entries: Entries = []) =>
    entries.filter(({ reasonCode }) => reasons.includes(reasonCode));

/** Returns the errors that say that an offer isn't valid for this order. */
export const filterOfferValidationErrors = withReason(TALLY_EXCEPTION_CODE.OFFER_VALIDATION_ERROR);
export const filterPriceChangeErrors = withReason(TALLY_EXCEPTION_CODE.PRICE_CHANGE_ERROR_CODE);
/** Returns the errors that say that the order exceeds a limit, such as the maximum total. */
export const filterMaxValueValidationError = withReason(TALLY_EXCEPTION_CODE.ORDER_MAX_VALUE_VALIDATION_ERROR_CODE);
/** Returns the errors that say that a product or a modifier can't be ordered. */
export const filterProductAvailabilityErrors = withReason(
  TALLY_EXCEPTION_CODE.PRODUCT_AVAILABILITY_EXCEPTION_CODE,
  TALLY_EXCEPTION_CODE.ITEMS_OR_MODIFIERS_ARE_FAILED,
);

/** Returns true, not a list, if an error says that the restaurant can't take the order, for example while closed. */
export const filterLocationTimeValidationErrors = (entries: Entries = []): boolean =>
  entries.some(({ reasonCode }) => reasonCode === TALLY_EXCEPTION_CODE.LOCATION_FACILITY_VALIDATION_ERROR_CODE);

/** Returns true, not a list, if this error code means that the restaurant can't take orders for the requested time. */
export const filterTimeValidationErrors = (code?: string): boolean =>
  code === TALLY_EXCEPTION_CODE.PICKUP_TIME_VALIDATION_ERROR_CODE;

/**
 * Returns the ids of products or modifiers that can't be ordered. Pass the result of `filterProductAvailabilityErrors`.
 */
export const getUnavailableItemsIds = (entries: Entries = []): string[] =>
  // If `productId` is missing, the message contains the id, such as "Failed: [987]".
  entries.map(({ productId, message }) => productId ?? message?.match(/\[([^[]*)\][^[\]]*$/)?.[1] ?? '');

/**
 * Returns the products that the app sent with wrong prices. Pass the result of `filterPriceChangeErrors`. `actualPrice`
 * is a product's right price.
 */
export const getPriceChangesItems = (entries: Entries = []): PriceChange[] =>
  entries.flatMap(({ products }) => products ?? []);

function entriesOf(body: unknown): Entries {
  const listed = fieldAt(body, 'data', 'errors');
  return Array.isArray(listed) ? listed.filter(isRecord) : [];
}

const PRICE_CODES: unknown[] = [
  EPaymentErrorCode.PAYMENT_AMOUNT_LOWER,
  EPaymentErrorCode.PAYMENT_AMOUNT_HIGHER,
  CheckoutErrorCode.MAX_AMOUNT_ERROR_CODE,
];
const PRICING_REASONS: unknown[] = Object.values(TALLY_EXCEPTION_CODE);

/** True if the order has failed for a reason such as a changed price or a sold-out dish. Request a new price then. */
export const needsNewPrice = (body: unknown): boolean =>
  PRICE_CODES.includes(textAt(body, 'code')) ||
  entriesOf(body).some(({ reasonCode }) => PRICING_REASONS.includes(reasonCode));

function classify(body: unknown): TallyErrorMeta {
  const entries = entriesOf(body);

  if (filterOfferValidationErrors(entries).length > 0) return { offerValidationError: true };
  if (filterTimeValidationErrors(textAt(body, 'code'))) return { timeValidationError: true };
  if (filterLocationTimeValidationErrors(entries)) return { locationFacilityValidationError: true };
  if (entries.length === 0) return {};

  const unavailableItemsIds = getUnavailableItemsIds(filterProductAvailabilityErrors(entries));
  const priceChangesItems = getPriceChangesItems(filterPriceChangeErrors(entries));
  if (unavailableItemsIds.length > 0 || priceChangesItems.length > 0) return { unavailableItemsIds, priceChangesItems };
  return { tallyMaxValueValidationErrors: filterMaxValueValidationError(entries) };
}

/**
 * Adds `meta` to the error of a pricing (tally) call. `meta` contains the reason for the error, which decides what
 * checkout shows.
 */
export function handleTallyError<Failure extends { data?: unknown }>(
  error: Failure,
  isLocationChange?: boolean,
): Failure & { meta: TallyErrorMeta } {
  return { ...error, meta: { ...classify(error.data), isLocationChange } };
}
