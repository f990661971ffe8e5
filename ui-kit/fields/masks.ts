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

/** The text's digits laid into the pattern. It ends with a digit, so that deleting never sticks at a separator. */
export function applyMask(text: string, kind: MaskKind, options?: MaskOptions): string {
  const pattern = { 'cel-phone': PHONE, 'credit-card': CARD, custom: options?.mask }[kind];
  if (!pattern) return text;

  const number = pattern === PHONE ? getNationalPhoneNumber(text) : withPlainDigits(text).replace(/\D/g, '');
  // Cut to ten digits, a foreign number would look like a US one. Left as it is, the form's rule refuses it.
  if (number.startsWith('+')) return text;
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

export const obfuscateCardNumber = (masked: string) =>
  masked.replace(/\d/g, (digit, at) => (at > 4 && at < 14 ? '*' : digit));
