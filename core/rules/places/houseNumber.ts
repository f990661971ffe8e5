import { withPlainDigits } from '@corvane/format';

const numbersIn = (text: string): string[] => text.match(/\d+/g) ?? [];

/** Returns the house number at the start of an address, or "" if it is the street's, as in "42nd Street" or "US-12". */
export function houseNumberIn(address: string, street = ''): string {
  const [, first = '', rest = ''] =
    /^\s*([NEWS]?\d[\w/-]*(?: \d\/\d)?)[\s,]+(\S.*)$/i.exec(withPlainDigits(address)) ?? [];
  const isOrdinal = /\d(st|nd|rd|th)$/i.test(first);
  const isOfStreet = numbersIn(street).includes(first) && !numbersIn(rest).includes(first);
  return isOrdinal || isOfStreet ? '' : first;
}

/** Adds the house number that the customer has typed to a suggested address without one. */
export function withTypedHouseNumber(suggestion: string, typed: string): string {
  if (houseNumberIn(suggestion)) return suggestion;
  return `${houseNumberIn(typed, suggestion)} ${suggestion}`.trim();
}
