import { z } from 'zod';
import { nonNumericCharactersRegexp } from '../../config/constants/inputPatterns';
import { t } from '../../locales/t';
import { isAlphaCharsOnly } from './isAlphaCharsOnly';

// A form shows the message of a field's first failing rule, so their order matters.

const PHONE_DIGITS = 10;

/** A phone number without the brackets, blank and dash that its field's mask adds. */
export const digitsOf = (phone = '') => phone.replace(nonNumericCharactersRegexp, '');

/** The rule of a first or last name. A further check added with `.pipe` runs only when this one has passed. */
export function nameRule(fieldName: string, messages: { tooLong?: string; missing: string }) {
  const trimmed = z.string(messages.missing).trim();
  return (messages.tooLong ? trimmed.max(70, messages.tooLong) : trimmed)
    .check(isAlphaCharsOnly(t('common.validationError', { fieldName })))
    .min(1, messages.missing);
}

export const phoneRule = (messages: { missing: string; tooShort: string }) =>
  z
    .string(messages.missing)
    .min(1, messages.missing)
    .refine((text) => digitsOf(text).length >= PHONE_DIGITS, messages.tooShort);
