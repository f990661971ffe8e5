/** Requests and responses contain dollars, but the sandbox calculates in whole cents. */
export type Cents = number;

export const toCents = (dollars: number | string | undefined): Cents => Math.round(Number(dollars ?? 0) * 100);

export const toDollars = (cents: Cents): number => cents / 100;

/** 450 becomes "4.50". */
export const toPriceText = (cents: Cents): string => toDollars(cents).toFixed(2);

export const sum = <Item>(items: readonly Item[], amountOf: (item: Item) => number): number =>
  items.reduce((total, item) => total + amountOf(item), 0);
