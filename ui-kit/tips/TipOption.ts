/** `fixed`: a given amount. `variable`: the customer types the amount. `change`: rounds up the total. */
export enum ETipType {
  fixed = 'fixed',
  variable = 'variable',
  change = 'change',
}

/** One choice in a row of tips. */
export interface TipOption {
  id: string | number;
  /** A value of `ETipType`. Unknown values count as "fixed". */
  type?: string;
  currency?: string;
  amount?: number | string;
  percent?: number;
  text?: string;
  /** For the custom field: only the part of the typed text that matches this pattern counts as the amount. */
  regex?: RegExp | string;
  /** For the custom field: if true, the customer can only type what matches `regex`, and "5" doesn't become "5.00". */
  disableCents?: boolean;
}
