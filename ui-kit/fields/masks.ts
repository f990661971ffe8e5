import { getNationalPhoneNumber, withPlainDigits } from '@corvane/format';

/** How a masked field formats its digits. "custom" uses the pattern in `MaskOptions`. */
export type MaskKind = 'cel-phone' | 'credit-card' | 'custom';

/** The options of a field that formats its digits while the customer types, such as a phone number. */
export interface MaskOptions {
  /** The pattern of a custom mask, in which 9 stands for a digit. */
  mask?: string;
  /** Hides the middle digits of a card number while the field isn't focused. */
  obfuscated?: boolean;
}

const PHONE = '(999) 999-9999';
const CARD = '9999 9999 9999 9999';

const patternOf = (kind: MaskKind, options?: MaskOptions) =>
  ({ 'cel-phone': PHONE, 'credit-card': CARD, custom: options?.mask })[kind];

const digitsIn = (text: string) => withPlainDigits(text).replace(/\D/g, '');

/**
 * Formats the text's digits like the mask's pattern: "5551234" becomes "(555) 123-4". Returns phone numbers with too
 * many digits or a foreign code ("+44") unchanged.
 */
export function applyMask(text: string, kind: MaskKind, options?: MaskOptions): string {
  const pattern = patternOf(kind, options);
  if (!pattern) return text;

  const number = pattern === PHONE ? getNationalPhoneNumber(text) : digitsIn(text);
  // Don't cut an invalid number to ten digits, because the result could be another person's number. The form reports
  // the error.
  if (pattern === PHONE && !/^\d{0,10}$/.test(number)) return text;
  const digits = [...number];

  let masked = '';
  // Add separators only if a digit follows. Otherwise, the mask would add a deleted separator again, and backspace
  // would do nothing.
  let separators = '';
  for (const symbol of pattern) {
    if (symbol !== '9') separators += symbol;
    else if (digits.length > 0) {
      masked += separators + digits.shift();
      separators = '';
    }
  }
  return masked;
}

/**
 * True if the text has enough digits to fill the mask or `maxLength`. Also true for a phone number with too many
 * digits, which the field keeps so that the form can show an error.
 */
export function isMaskFull(
  text: string,
  kind: MaskKind,
  options?: MaskOptions,
  maxLength = Number.POSITIVE_INFINITY,
): boolean {
  const places = digitsIn(patternOf(kind, options) ?? '').length;
  return digitsIn(text).length >= Math.min(places, maxLength);
}

/** Hides the two middle groups of a card number: "4242 **** **** 4242". */
export const obfuscateCardNumber = (masked: string) =>
  masked.replace(/\d/g, (digit, at) => (at > 4 && at < 14 ? '*' : digit));
