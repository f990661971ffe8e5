import { CheckoutErrorCode, EPaymentErrorCode, TALLY_EXCEPTION_CODE } from '../../domain/enums/errors';
import type { PriceChange, TallyErrorEntry, TallyErrorMeta } from '../../domain/records/tally';
import { fieldAt, isRecord, textAt } from '../values/isRecord';

type Entries = readonly TallyErrorEntry[];

const withReason =
  (...reasons: (string | undefined)[]) =>
  (entries: Entries = []) =>
    entries.filter(({ reasonCode }) => reasons.includes(reasonCode));

export const filterOfferValidationErrors = withReason(TALLY_EXCEPTION_CODE.OFFER_VALIDATION_ERROR);
export const filterPriceChangeErrors = withReason(TALLY_EXCEPTION_CODE.PRICE_CHANGE_ERROR_CODE);
/** Returns the errors about exceeded limits, such as the maximum total. */
export const filterMaxValueValidationError = withReason(TALLY_EXCEPTION_CODE.ORDER_MAX_VALUE_VALIDATION_ERROR_CODE);
export const filterProductAvailabilityErrors = withReason(
  TALLY_EXCEPTION_CODE.PRODUCT_AVAILABILITY_EXCEPTION_CODE,
  TALLY_EXCEPTION_CODE.ITEMS_OR_MODIFIERS_ARE_FAILED,
);

/** Despite the name, returns true if the restaurant can't take the order, for example while closed. */
export const filterLocationTimeValidationErrors = (entries: Entries = []): boolean =>
  entries.some(({ reasonCode }) => reasonCode === TALLY_EXCEPTION_CODE.LOCATION_FACILITY_VALIDATION_ERROR_CODE);

/** Despite the name, returns true if the restaurant can't take orders for the requested time. */
export const filterTimeValidationErrors = (code?: string): boolean =>
  code === TALLY_EXCEPTION_CODE.PICKUP_TIME_VALIDATION_ERROR_CODE;

/** Pass the result of `filterProductAvailabilityErrors`. */
export const getUnavailableItemsIds = (entries: Entries = []): string[] =>
  // A message such as "Failed: [987]" contains the id.
  entries.map(({ productId, message }) => productId ?? message?.match(/\[([^[]*)\][^[\]]*$/)?.[1] ?? '');

/** Pass the result of `filterPriceChangeErrors`. `actualPrice` is a product's right price. */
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

/** True after a changed price or a sold-out dish, for example. */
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

/** `meta` contains the reason for the error, which decides what checkout shows. */
export function handleTallyError<Failure extends { data?: unknown }>(
  error: Failure,
  isLocationChange?: boolean,
): Failure & { meta: TallyErrorMeta } {
  return { ...error, meta: { ...classify(error.data), isLocationChange } };
}
