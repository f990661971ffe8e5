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
  /** The pattern of valid amounts in the custom field. */
  regex?: RegExp | string;
  /** If true, the custom field ignores what doesn't match `regex`, and adds no decimals. */
  disableCents?: boolean;
}
