export enum ETipType {
  fixed = 'fixed',
  variable = 'variable',
  change = 'change',
}

export interface TipOption {
  id: string | number;
  /** A value of `ETipType`; any other is drawn like "fixed". */
  type?: string;
  currency?: string;
  amount?: number | string;
  percent?: number;
  text?: string;
  /** What the custom cell accepts as an amount. */
  regex?: RegExp | string;
  /** The custom cell refuses keystrokes outside `regex`, and adds no decimals. */
  disableCents?: boolean;
}
