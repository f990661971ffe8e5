import { withPlainDigits } from './plainText';

/** Extracts the digits of a phone number, also those of an extension: "312-555-0142 ext. 9" becomes "31255501429". */
export function getPhoneNumberExtracted(phone: string): string;
export function getPhoneNumberExtracted(phone?: string | null): string | undefined;
export function getPhoneNumberExtracted(phone?: string | null) {
  return phone?.replace(/\D/g, '');
}

/**
 * Returns a US phone number's ten digits: "+1 (312) 555-0142 ext. 9" becomes "3125550142". Foreign ones keep their
 * plus.
 */
export const getNationalPhoneNumber = (phone: string): string =>
  withPlainDigits(phone)
    .trim()
    .replace(/(\d\s*)[a-z,;#].*/i, '$1')
    // Keep the plus at the start. A foreign number without its plus could look like a US number.
    .replace(/(?!^\+)\D/g, '')
    .replace(/^(\+1|(00)?1(?=\d{10}))/, '');

/** Formats a US phone number as "(303) 555-0142", for customers and the back end. Other strings stay as they are. */
export function getPhoneNumberFormatted(phone: string): string;
export function getPhoneNumberFormatted(phone?: string | null): string | undefined;
export function getPhoneNumberFormatted(phone?: string | null) {
  const groups = /^(\d{3})(\d{3})(\d{4})$/.exec(getNationalPhoneNumber(phone ?? ''));
  return groups ? `(${groups[1]}) ${groups[2]}-${groups[3]}` : phone;
}

export const getStorePhoneNumberFormatted = (phone?: string | null): string => getPhoneNumberFormatted(phone ?? '');
