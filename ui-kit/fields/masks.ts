import { getNationalPhoneNumber, withPlainDigits } from '@corvane/format';

export type MaskKind = 'cel-phone' | 'credit-card' | 'custom';

export interface MaskOptions {
  /** The pattern of a custom mask; a 9 stands for a digit. */
  mask?: string;
  /** Hides the middle of a card number while the field is not being edited. */
  obfuscated?: boolean;
}

const PHONE = '(999) 999-9999';
const CARD = '9999 9999 9999 9999';

const patternOf = (kind: MaskKind, options?: MaskOptions) =>
  ({ 'cel-phone': PHONE, 'credit-card': CARD, custom: options?.mask })[kind];

export const digitsIn = (text: string) => withPlainDigits(text).replace(/\D/g, '');

/** The text's digits laid into the pattern. It ends with a digit, so that deleting never sticks at a separator. */
export function applyMask(text: string, kind: MaskKind, options?: MaskOptions): string {
  const pattern = patternOf(kind, options);
  if (!pattern) return text;

  const number = pattern === PHONE ? getNationalPhoneNumber(text) : digitsIn(text);
  // Cut to ten digits, a foreign or mistyped number would be somebody else's. Left as it is, the form's rule refuses it.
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

/** Whether a further digit would be one too many. */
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
