import { roundToCents } from '@corvane/format';
import type { TallyResponse } from '../domain/records/tally';
import { isTotalUnannounced } from '../rules/bag/unannouncedTotal';
import { sumOf } from '../rules/values/lists';
import type { RootState } from '../store/RootState';
import { appliedDiscounts } from './bag/discounts';
import { selectedTip } from './checkout';
import { derive, NO_FIELDS, NO_ITEMS } from './derive';
import { isTippingEnabled } from './user/tipping';

/** The whole slice `tally`: the order's price from the back end, and the state of the request for it. */
export const data = (state: RootState) => state.tally;
/**
 * The order's price from the back end (tally): the total, the lines, the discounts and more. For the total with the
 * tip, use `totalAmount`. An empty record if there is no price.
 */
export const tallyOriginal = (state: RootState): Partial<TallyResponse> => data(state).original ?? NO_FIELDS;

/**
 * True if the app has a total for the order. To check that the total isn't outdated, use `hasCurrentPrice` (in
 * `mobile`).
 */
export const hasTotal = (state: RootState) => tallyOriginal(state).total !== undefined;

/** The order's lines, with the prices from the back end's latest calculation (tally). */
export const items = (state: RootState) => tallyOriginal(state).items ?? NO_ITEMS;
/**
 * Another name for `items`. Not used in the app at present. The tag at the end tells Knip, which checks the exports,
 * that both names are intended. @alias
 */
export const tallyOriginalItems = items;
/** The id of the latest price (tally). The back end places only one order for each id. */
export const idempotentId = (state: RootState) => tallyOriginal(state).idempotentId ?? '';
/** The pickup or delivery time that the back end promises. */
export const promisedTime = (state: RootState) => tallyOriginal(state).fulfillment?.pickupTime;
/** The price of the order before discounts, taxes, fees and tip. */
export const subTotal = (state: RootState) => tallyOriginal(state).subTotal;
/** The tips that the back end suggests, such as 15%. One option can let the customer type an amount. */
export const tips = (state: RootState) => tallyOriginal(state).tips;
/** The tip that the back end recommends for this order. The app usually preselects this tip. */
export const preselectedTip = (state: RootState) => tallyOriginal(state).preselectedTip;
/** The highest tip that the back end allows for this order. An empty record if no limit is known. */
export const maxTip = (state: RootState): { amount?: number; currency?: string } =>
  tallyOriginal(state).maxTip ?? NO_FIELDS;

/** The list of discounts in the order's latest price (tally). May contain discounts that the back end has rejected. */
export const offersDiscounts = (state: RootState) => tallyOriginal(state).discounts ?? NO_ITEMS;
/** The sum of all `offersDiscounts`. Rejected discounts add nothing, because `billParser` sets their amount to 0. */
export const offersDiscountsAmount = (state: RootState) => sumOf(offersDiscounts(state), ({ amount }) => amount);

/**
 * The order's discounts that the back end has accepted, each extended with the end date and the picture of its offer.
 */
export const offersDiscountsExtended = derive([offersDiscounts, appliedDiscounts], (discounts, offers) =>
  discounts
    .filter(({ applied }) => applied?.success)
    .map((discount) => {
      const offer = offers.find(({ userOfferId }) => userOfferId === discount.code);
      return { ...discount, endDate: offer?.endDate, image: offer?.image };
    }),
);

/** The amount of the selected tip. 0 if the customer can't tip for this order. */
export const chargedTip = (state: RootState): number =>
  isTippingEnabled(state) && tips(state)?.length ? (selectedTip(state)?.amount ?? 0) : 0;

/** The total that the customer pays, including the tip. */
export const totalAmount = (state: RootState): number =>
  roundToCents((tallyOriginal(state).total ?? 0) + chargedTip(state));

/**
 * True if the customer must be told the new total before paying. For example, the total has risen, although the
 * customer hasn't changed the order.
 */
export const hasUnannouncedTotal = (state: RootState): boolean => isTotalUnannounced(data(state));

/**
 * True for the id of the latest pricing request. Ignore the responses to earlier requests, because the order may have
 * changed.
 */
export const isLatestRequest = (requestId: string) => (state: RootState) => data(state).requestId === requestId;
