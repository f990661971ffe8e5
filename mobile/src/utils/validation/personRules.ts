import { getNationalPhoneNumber } from '@corvane/format';
import { z } from 'zod';
import { t } from '../../locales/t';
import { isAlphaCharsOnly } from './isAlphaCharsOnly';

// A form shows the message of a field's first failing rule, so the order of the rules matters. `stored` is the value in
// the customer's profile. It may break newer rules. Accept it anyway, because otherwise the customer couldn't change
// another field.

const PHONE_DIGITS = 10;

/** A US phone number of ten digits. Neither its area code nor the three digits after that begin with 0 or 1. */
const POSSIBLE_NUMBER = /^[2-9]\d{2}[2-9]\d{6}$/;

/** Returns the rule for a first or last name. A check that is added with `.pipe` runs only if this rule has passed. */
export function nameRule(fieldName: string, messages: { tooLong?: string; missing: string }, stored?: string) {
  const trimmed = z.string(messages.missing).trim();
  return (messages.tooLong ? trimmed.max(70, messages.tooLong) : trimmed)
    .check(isAlphaCharsOnly(t('common.validationError', { fieldName }), stored))
    .min(1, messages.missing);
}

/**
 * Returns the rule for a phone number. The `stored` number stays valid if it has enough digits, even if it isn't a
 * possible US number.
 */
export function phoneRule(messages: { missing: string; incorrect: string }, stored = '') {
  const storedNumber = getNationalPhoneNumber(stored);
  const isUsable = (number: string) =>
    number === storedNumber ? number.length >= PHONE_DIGITS : POSSIBLE_NUMBER.test(number);
  return z
    .string(messages.missing)
    .min(1, messages.missing)
    .refine((text) => isUsable(getNationalPhoneNumber(text)), messages.incorrect);
}
