import { withPlainDigits } from '@corvane/format';

const numbersIn = (text: string): string[] => text.match(/\d+/g) ?? [];

/** Returns "" if the number is the street's, as in "42nd Street" or "US-12". */
export function houseNumberIn(address: string, street = ''): string {
  const [, first = '', rest = ''] =
    /^\s*([NEWS]?\d[\w/-]*(?: \d\/\d)?)[\s,]+(\S.*)$/i.exec(withPlainDigits(address)) ?? [];
  const isOrdinal = /\d(st|nd|rd|th)$/i.test(first);
  const isOfStreet = numbersIn(street).includes(first) && !numbersIn(rest).includes(first);
  return isOrdinal || isOfStreet ? '' : first;
}

/** If the suggested address has no house number, adds the one that the customer has typed. */
export function withTypedHouseNumber(suggestion: string, typed: string): string {
  if (houseNumberIn(suggestion)) return suggestion;
  return `${houseNumberIn(typed, suggestion)} ${suggestion}`.trim();
}
