/** `fixed`: a given amount. `variable`: the customer types the amount. `change`: rounds up the total. */
export enum ETipType {
  fixed = 'fixed',
  variable = 'variable',
  change = 'change',
}

/** One choice in `TipsNew`, such as a tip of $2. */
export interface TipOption {
  id: string | number;
  /** A value of `ETipType`. Unknown values count as "fixed". */
  type?: string;
  currency?: string;
  amount?: number | string;
  percent?: number;
  text?: string;
  /** If the customer types the tip, only the part that matches this pattern counts as the amount. */
  regex?: RegExp | string;
  /**
   * If true, "5" doesn't become "5.00", and the field only accepts text that matches `regex`. Without a `regex`, the
   * customer can still type cents.
   */
  disableCents?: boolean;
}
