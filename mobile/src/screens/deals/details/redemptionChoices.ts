/**
 * The deals that the customer is already redeeming. `this` means the deal whose details page is open, and `other` means
 * another deal.
 */
export type ActiveDeals = {
  /** Says for which deal the customer has a code for the cashier. */
  code?: 'this' | 'other';
  /** Says which deal is applied to the bag. `undefined` if the bag has no deal. */
  bag?: 'this' | 'other';
};

/**
 * A question to the customer: may a new redemption cancel an earlier one? Each value has its own texts in
 * `InstoreSheets.tsx`.
 */
export type RedemptionQuestion = 'redeemOnline' | 'redeemInStore' | 'swapCode' | 'swapCodeAndBag';

/** Returns the question to ask before the deal is applied to the bag, or `undefined` if no question is needed. */
export const questionBeforeOnlineRedemption = ({ code, bag }: ActiveDeals): RedemptionQuestion | undefined =>
  code === 'this' && !bag ? 'redeemOnline' : undefined;

/**
 * Returns the question to ask before the app requests a code for the cashier, or `undefined` if no question is needed.
 */
export function questionBeforeInStoreRedemption({ code, bag }: ActiveDeals): RedemptionQuestion | undefined {
  if (bag === 'this') return code ? 'swapCodeAndBag' : 'redeemInStore';
  return code ? 'swapCode' : undefined;
}
