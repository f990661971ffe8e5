import { getNationalPhoneNumber, withPlainDigits } from '@corvane/format';

/** "custom" uses the pattern in `MaskOptions`. */
export type MaskKind = 'cel-phone' | 'credit-card' | 'custom';

export interface MaskOptions {
  /** 9 stands for a digit. */
  mask?: string;
  /** Hides the middle digits of a card number while the field isn't focused. */
  obfuscated?: boolean;
}

const PHONE = '(999) 999-9999';
const CARD = '9999 9999 9999 9999';

const patternOf = (kind: MaskKind, options?: MaskOptions) =>
  ({ 'cel-phone': PHONE, 'credit-card': CARD, custom: options?.mask })[kind];

const digitsIn = (text: string) => withPlainDigits(text).replace(/\D/g, '');

/** "5551234" becomes "(555) 123-4". Phone numbers with too many digits or a foreign code ("+44") stay unchanged. */
export function applyMask(text: string, kind: MaskKind, options?: MaskOptions): string {
  const pattern = patternOf(kind, options);
  if (!pattern) return text;

  const number = pattern === PHONE ? getNationalPhoneNumber(text) : digitsIn(text);
  // Keep a phone number that is too long. Cut to ten digits, it could be another person's. The form reports the error.
  if (pattern === PHONE && !/^\d{0,10}$/.test(number)) return text;
  const digits = [...number];

  let masked = '';
  // Add a separator only if a digit follows. Otherwise, backspace couldn't delete it.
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

/** True if the text fills the mask or `maxLength`, or is a phone number with too many digits. */
export function isMaskFull(
  text: string,
  kind: MaskKind,
  options?: MaskOptions,
  maxLength = Number.POSITIVE_INFINITY,
): boolean {
  const places = digitsIn(patternOf(kind, options) ?? '').length;
  return digitsIn(text).length >= Math.min(places, maxLength);
}

/** "4242 **** **** 4242". */
export const obfuscateCardNumber = (masked: string) =>
  masked.replace(/\d/g, (digit, at) => (at > 4 && at < 14 ? '*' : digit));
