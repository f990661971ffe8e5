export enum ETipType {
  /** A suggested amount, or no tip. */
  fixed = 'fixed',
  /** An amount that the customer types. */
  variable = 'variable',
  /** "Keep the change": rounds the total up to a full dollar. For a total of $9.65, the tip is $0.35. */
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
   * If true, a typed "5" doesn't become "5.00" when the field loses the focus. To also reject typed cents, set `regex`,
   * for example to `/^\d+$/`.
   */
  disableCents?: boolean;
}
