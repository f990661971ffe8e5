/**
 * Which deals the customer is already redeeming when they press a button on a deal's page. "this" stands for the deal
 * of this page, and "other" for any other deal.
 */
export type Active = {
  /** The deal for which the customer has a valid code to tell the cashier. Undefined if there is no such code. */
  code?: 'this' | 'other';
  /** The deal that is applied to the bag. Undefined if there is none. */
  bag?: 'this' | 'other';
};

/**
 * The questions that the confirmation sheet can ask. They are needed because an order can have only one deal, and a
 * customer only one valid code for the cashier.
 */
export type Question = 'redeemOnline' | 'redeemInStore' | 'swapCode' | 'swapCodeAndBag';

/** Returns the question to ask before the deal is applied to the bag, or `undefined` if no question is needed. */
export const questionBeforeOnline = ({ code, bag }: Active): Question | undefined =>
  code === 'this' && !bag ? 'redeemOnline' : undefined;

/**
 * Returns the question to ask before the app requests a code for the cashier, or `undefined` if no question is needed.
 */
export function questionBeforeInStore({ code, bag }: Active): Question | undefined {
  if (bag === 'this') return code ? 'swapCodeAndBag' : 'redeemInStore';
  return code ? 'swapCode' : undefined;
}
