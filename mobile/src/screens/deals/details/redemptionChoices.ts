/** What is already active when the customer presses a button of a deal. */
export type Active = {
  /** Tells whether an in-store code is running, and whether it belongs to this deal. */
  code?: 'this' | 'other';
  /** Tells whether a deal is in the bag, and whether it is this one. */
  bag?: 'this' | 'other';
};

/** The questions that the confirmation sheet can ask. An order can have one deal, and a customer one running code. */
export type Question = 'redeemOnline' | 'redeemInStore' | 'swapCode' | 'swapCodeAndBag';

/**
 * Returns the question before an online redemption. `undefined` means that the deal is added to the bag without a
 * question.
 */
export const questionBeforeOnline = ({ code, bag }: Active): Question | undefined =>
  code === 'this' && !bag ? 'redeemOnline' : undefined;

/**
 * Returns the question before an in-store redemption. `undefined` means that the code is requested without a question.
 */
export function questionBeforeInStore({ code, bag }: Active): Question | undefined {
  if (bag === 'this') return code ? 'swapCodeAndBag' : 'redeemInStore';
  return code ? 'swapCode' : undefined;
}
