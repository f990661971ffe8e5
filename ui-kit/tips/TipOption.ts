export enum ETipType {
  /** A suggested amount, or no tip. */
  fixed = 'fixed',
  /** An amount that the customer types. */
  variable = 'variable',
  /** "Keep the change": rounds up to a full dollar. For a total of $9.65, the tip is $0.35. */
  change = 'change',
}

export interface TipOption {
  id: string | number;
  /** A value of `ETipType`. Unknown values count as "fixed". */
  type?: string;
  currency?: string;
  amount?: number | string;
  percent?: number;
  text?: string;
  /** Only the part of the typed text that matches counts as the amount. */
  regex?: RegExp | string;
  /** A typed "5" doesn't become "5.00" on blur. To also reject typed cents, set `regex`, for example to `/^\d+$/`. */
  disableCents?: boolean;
}
