import { roundToCents } from '@corvane/format';
import type { TallyResponse } from '../domain/records/tally';
import { isTotalUnannounced } from '../rules/bag/unannouncedTotal';
import { sumOf } from '../rules/values/lists';
import type { RootState } from '../store/RootState';
import { appliedDiscounts } from './bag/discounts';
import { selectedTip } from './checkout';
import { derive, NO_FIELDS, NO_ITEMS } from './derive';
import { isTippingEnabled } from './user/tipping';

export const data = (state: RootState) => state.tally;
/** An empty record if there is no price. For the total with the tip, use `totalAmount`. */
export const tallyOriginal = (state: RootState): Partial<TallyResponse> => data(state).original ?? NO_FIELDS;

/** The total can be outdated. To check this, use `hasCurrentPrice` in `mobile`. */
export const hasTotal = (state: RootState) => tallyOriginal(state).total !== undefined;

export const items = (state: RootState) => tallyOriginal(state).items ?? NO_ITEMS;
/** Unused. The tag tells Knip that both names are intended. @alias */
export const tallyOriginalItems = items;
/** The back end places only one order for each of these ids. */
export const idempotentId = (state: RootState) => tallyOriginal(state).idempotentId ?? '';
/** The pickup or delivery time that the back end promises. */
export const promisedTime = (state: RootState) => tallyOriginal(state).fulfillment?.pickupTime;
/** Before discounts, taxes, fees and tip. */
export const subTotal = (state: RootState) => tallyOriginal(state).subTotal;
/** The tips that the back end suggests, such as 15%. One option can let the customer type an amount. */
export const tips = (state: RootState) => tallyOriginal(state).tips;
/** The tip that the back end recommends. The app usually preselects this tip. */
export const preselectedTip = (state: RootState) => tallyOriginal(state).preselectedTip;
/** An empty record if no limit is known. */
export const maxTip = (state: RootState): { amount?: number; currency?: string } =>
  tallyOriginal(state).maxTip ?? NO_FIELDS;

/** May contain discounts that the back end has rejected. */
export const offersDiscounts = (state: RootState) => tallyOriginal(state).discounts ?? NO_ITEMS;
/** Rejected discounts add nothing, because `billParser` sets their amount to 0. */
export const offersDiscountsAmount = (state: RootState) => sumOf(offersDiscounts(state), ({ amount }) => amount);

/** Only the accepted discounts, each with the end date and the picture of its offer. */
export const offersDiscountsExtended = derive([offersDiscounts, appliedDiscounts], (discounts, offers) =>
  discounts
    .filter(({ applied }) => applied?.success)
    .map((discount) => {
      const offer = offers.find(({ userOfferId }) => userOfferId === discount.code);
      return { ...discount, endDate: offer?.endDate, image: offer?.image };
    }),
);

/** 0 if the customer can't tip for this order. */
export const chargedTip = (state: RootState): number =>
  isTippingEnabled(state) && tips(state)?.length ? (selectedTip(state)?.amount ?? 0) : 0;

/** Includes the tip. */
export const totalAmount = (state: RootState): number =>
  roundToCents((tallyOriginal(state).total ?? 0) + chargedTip(state));

export const hasUnannouncedTotal = (state: RootState): boolean => isTotalUnannounced(data(state));

/** If false, ignore the response to this price request, because the order may have changed. */
export const isLatestRequest = (requestId: string) => (state: RootState) => data(state).requestId === requestId;
