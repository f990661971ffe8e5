/**
 * The deals that the customer is already redeeming, as seen from a deal's page: "this" is the deal of the page, and
 * "other" is any other deal.
 */
export type ActiveDeals = {
  /** The deal for which the customer has a valid code for the cashier. `undefined` if there is no such code. */
  code?: 'this' | 'other';
  /** The deal that is applied to the bag. `undefined` if there is none. */
  bag?: 'this' | 'other';
};

/**
 * The questions that the confirmation sheet can ask. They warn the customer that the new redemption cancels an earlier
 * one: a deal in the bag, or a code for the cashier.
 */
export type RedemptionQuestion = 'redeemOnline' | 'redeemInStore' | 'swapCode' | 'swapCodeAndBag';

/** Returns the question to ask before the deal is applied to the bag, or `undefined` if no question is needed. */
export const questionBeforeOnline = ({ code, bag }: ActiveDeals): RedemptionQuestion | undefined =>
  code === 'this' && !bag ? 'redeemOnline' : undefined;

/**
 * Returns the question to ask before the app requests a code for the cashier, or `undefined` if no question is needed.
 */
export function questionBeforeInStore({ code, bag }: ActiveDeals): RedemptionQuestion | undefined {
  if (bag === 'this') return code ? 'swapCodeAndBag' : 'redeemInStore';
  return code ? 'swapCode' : undefined;
}
