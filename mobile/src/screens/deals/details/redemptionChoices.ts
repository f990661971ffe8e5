/** `this` is the deal whose page is open, and `other` is another deal. */
export type ActiveDeals = {
  /** The deal for which the customer has a code for the cashier. */
  code?: 'this' | 'other';
  /** The deal that is applied to the bag. */
  bag?: 'this' | 'other';
};

/** Asks whether a new redemption may cancel an earlier one. `InstoreSheets.tsx` has the texts. */
export type RedemptionQuestion = 'redeemOnline' | 'redeemInStore' | 'swapCode' | 'swapCodeAndBag';

export const questionBeforeOnlineRedemption = ({ code, bag }: ActiveDeals): RedemptionQuestion | undefined =>
  code === 'this' && !bag ? 'redeemOnline' : undefined;

export function questionBeforeInStoreRedemption({ code, bag }: ActiveDeals): RedemptionQuestion | undefined {
  if (bag === 'this') return code ? 'swapCodeAndBag' : 'redeemInStore';
  return code ? 'swapCode' : undefined;
}
