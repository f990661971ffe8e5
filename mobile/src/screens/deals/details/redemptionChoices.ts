/** What is active when the customer presses one of a deal's two buttons. */
export type Active = {
  /** Whose in-store code runs. */
  code?: 'this' | 'other';
  /** Which deal lies in the bag. */
  bag?: 'this' | 'other';
};

/** The questions of the confirmation sheet. An order takes one deal, and a customer has one code at a time. */
export type Question = 'redeemOnline' | 'redeemInStore' | 'swapCode' | 'swapCodeAndBag';

/** Nothing means that the deal goes into the bag at once. */
export const questionBeforeOnline = ({ code, bag }: Active): Question | undefined =>
  code === 'this' && !bag ? 'redeemOnline' : undefined;

/** Nothing means that the code is requested at once. */
export function questionBeforeInStore({ code, bag }: Active): Question | undefined {
  if (bag === 'this') return code ? 'swapCodeAndBag' : 'redeemInStore';
  return code ? 'swapCode' : undefined;
}
