export function getPhoneNumberExtracted(phone: string): string;
export function getPhoneNumberExtracted(phone?: string | null): string | undefined;
export function getPhoneNumberExtracted(phone?: string | null) {
  return phone?.replace(/\D/g, '');
}

/** Writes the first ten digits in a row as "(303) 555-0142". The back end receives phone numbers in this form. */
export function getPhoneNumberFormatted(phone: string): string;
export function getPhoneNumberFormatted(phone?: string | null): string | undefined;
export function getPhoneNumberFormatted(phone?: string | null) {
  return phone?.replace(/(\d{3})(\d{3})(\d{4})/, '($1) $2-$3');
}

/** A restaurant's number for display. It arrives in any format, sometimes with the country code. */
export function getStorePhoneNumberFormatted(phone?: string | null): string {
  const digits = getPhoneNumberExtracted(phone ?? '');
  return getPhoneNumberFormatted(digits.replace(/^1(?=\d{10}$)/, ''));
}
