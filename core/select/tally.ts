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
export const tallyOriginal = (state: RootState): Partial<TallyResponse> => data(state).original ?? NO_FIELDS;

/** Also while a new price is on its way. Whether it still holds, only the app can tell. */
export const hasTotal = (state: RootState) => tallyOriginal(state).total !== undefined;

export const items = (state: RootState) => tallyOriginal(state).items ?? NO_ITEMS;
/** @alias */
export const tallyOriginalItems = items;
export const idempotentId = (state: RootState) => tallyOriginal(state).idempotentId ?? '';
/** When the order is to be ready. */
export const promisedTime = (state: RootState) => tallyOriginal(state).fulfillment?.pickupTime;
export const subTotal = (state: RootState) => tallyOriginal(state).subTotal;
export const tips = (state: RootState) => tallyOriginal(state).tips;
export const preselectedTip = (state: RootState) => tallyOriginal(state).preselectedTip;
export const maxTip = (state: RootState): { amount?: number; currency?: string } =>
  tallyOriginal(state).maxTip ?? NO_FIELDS;

export const offersDiscounts = (state: RootState) => tallyOriginal(state).discounts ?? NO_ITEMS;
export const offersDiscountsAmount = (state: RootState) => sumOf(offersDiscounts(state), ({ amount }) => amount);

/** The discounts that applied, with the end date and picture of their offers. */
export const offersDiscountsExtended = derive([offersDiscounts, appliedDiscounts], (discounts, offers) =>
  discounts
    .filter(({ applied }) => applied?.success)
    .map((discount) => {
      const offer = offers.find(({ userOfferId }) => userOfferId === discount.code);
      return { ...discount, endDate: offer?.endDate, image: offer?.image };
    }),
);

/** A chosen tip outlives a price that offers none, and then it is not charged. */
export const chargedTip = (state: RootState): number =>
  isTippingEnabled(state) && tips(state)?.length ? (selectedTip(state)?.amount ?? 0) : 0;

/** What the customer pays, tip included. */
export const totalAmount = (state: RootState): number =>
  roundToCents((tallyOriginal(state).total ?? 0) + chargedTip(state));

/** Whether the customer has to hear of the total before it can be paid. */
export const hasUnannouncedTotal = (state: RootState): boolean => isTotalUnannounced(data(state));

/** Only the latest pricing request may have effects: an earlier one is about a bag, store or time that has changed. */
export const isLatestRequest = (requestId: string) => (state: RootState) => data(state).requestId === requestId;
