import { withPlainDigits } from './plainText';

export function getPhoneNumberExtracted(phone: string): string;
export function getPhoneNumberExtracted(phone?: string | null): string | undefined;
export function getPhoneNumberExtracted(phone?: string | null) {
  return phone?.replace(/\D/g, '');
}

/**
 * The digits of a US number without what people and phones write around them: "+1 (312) 555-0142 ext. 9" gives
 * "3125550142". A foreign number keeps its plus, so that nothing takes it for a US one.
 */
export const getNationalPhoneNumber = (phone: string): string =>
  withPlainDigits(phone)
    .trim()
    .replace(/(\d\s*)[a-z,;#].*/i, '$1')
    .replace(/(?!^\+)\D/g, '')
    .replace(/^(\+1|(00)?1(?=\d{10}))/, '');

/** Writes a US number as "(303) 555-0142", as the back end receives it. Any other text stays as it is. */
export function getPhoneNumberFormatted(phone: string): string;
export function getPhoneNumberFormatted(phone?: string | null): string | undefined;
export function getPhoneNumberFormatted(phone?: string | null) {
  const groups = /^(\d{3})(\d{3})(\d{4})$/.exec(getNationalPhoneNumber(phone ?? ''));
  return groups ? `(${groups[1]}) ${groups[2]}-${groups[3]}` : phone;
}

/** The same for a restaurant, which may have no number. */
export const getStorePhoneNumberFormatted = (phone?: string | null): string => getPhoneNumberFormatted(phone ?? '');
