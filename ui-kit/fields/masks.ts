import { getNationalPhoneNumber, withPlainDigits } from '@corvane/format';

export type MaskKind = 'cel-phone' | 'credit-card' | 'custom';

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
 * Formats the digits with the mask's pattern. The result always ends with a digit, because a separator at the end
 * couldn't be deleted.
 */
export function applyMask(text: string, kind: MaskKind, options?: MaskOptions): string {
  const pattern = patternOf(kind, options);
  if (!pattern) return text;

  const number = pattern === PHONE ? getNationalPhoneNumber(text) : digitsIn(text);
  // Leave a phone number with too many digits or a wrong character unchanged. The form then reports an error. If the
  // number were cut, it could be another person's.
  if (pattern === PHONE && !/^\d{0,10}$/.test(number)) return text;
  const digits = [...number];

  let masked = '';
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

/** True if the mask has no room for another digit. */
export function isMaskFull(
  text: string,
  kind: MaskKind,
  options?: MaskOptions,
  maxLength = Number.POSITIVE_INFINITY,
): boolean {
  const places = digitsIn(patternOf(kind, options) ?? '').length;
  return digitsIn(text).length >= Math.min(places, maxLength);
}

export const obfuscateCardNumber = (masked: string) =>
  masked.replace(/\d/g, (digit, at) => (at > 4 && at < 14 ? '*' : digit));
