import { getNationalPhoneNumber } from '@corvane/format';
import { z } from 'zod';
import { t } from '../../locales/t';
import { isAlphaCharsOnly } from './isAlphaCharsOnly';

// In this file, keep the order of a field's checks, because a form only shows the first failed check's message.

const PHONE_DIGITS = 10;

/** The area code and the three digits after it can't begin with 0 or 1. */
const POSSIBLE_NUMBER = /^[2-9]\d{2}[2-9]\d{6}$/;

/** Unusual characters are allowed if the customer's profile contains the same name (`stored`). */
export function nameRule(fieldName: string, messages: { tooLong?: string; missing: string }, stored?: string) {
  const trimmed = z.string(messages.missing).trim();
  return (messages.tooLong ? trimmed.max(70, messages.tooLong) : trimmed)
    .check(isAlphaCharsOnly(t('common.validationError', { fieldName }), stored))
    .min(1, messages.missing);
}

/** Also accepts `stored`, the number in the customer's profile, even if it breaks newer rules. */
export function phoneRule(messages: { missing: string; incorrect: string }, stored = '') {
  const storedNumber = getNationalPhoneNumber(stored);
  // Accept the stored number, or its error would keep the customer from saving changes in other fields.
  const isUsable = (number: string) =>
    number === storedNumber ? number.length >= PHONE_DIGITS : POSSIBLE_NUMBER.test(number);
  return z
    .string(messages.missing)
    .min(1, messages.missing)
    .refine((text) => isUsable(getNationalPhoneNumber(text)), messages.incorrect);
}
