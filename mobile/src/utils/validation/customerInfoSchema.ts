import { z } from 'zod';
import { nonNumericCharactersRegexp } from '../../config/constants/inputPatterns';
import { t } from '../../locales/t';
import { isAlphaCharsOnly } from './isAlphaCharsOnly';

// A form shows the message of a field's first failing rule, so their order matters.

const PHONE_DIGITS = 10;

const personName = (fieldName: string, messages: { tooLong: string; missing: string }) =>
  z
    .string(messages.missing)
    .trim()
    .max(70, messages.tooLong)
    .check(isAlphaCharsOnly(t('common.validationError', { fieldName })))
    .min(1, messages.missing);

const missingPhone = t('checkout.form.phoneNumber.validation.incomplete');
const missingEmail = t('checkout.form.email.validation.incomplete');

/** What a signed-in customer can edit at checkout. */
export const schemaLoggedInUser = z.object({
  firstName: personName('First Name', {
    tooLong: t('checkout.form.firstName.validation.maxLength'),
    missing: t('checkout.form.firstName.validation.incomplete'),
  }),
  lastName: personName('Last Name', {
    tooLong: t('checkout.form.lastName.validation.maxLength'),
    missing: t('checkout.form.lastName.validation.incomplete'),
  }),
  phoneNumber: z
    .string(missingPhone)
    .min(1, missingPhone)
    // The field's mask adds brackets, a blank and a dash, which must not count.
    .refine(
      (text) => text.replace(nonNumericCharactersRegexp, '').length >= PHONE_DIGITS,
      t('checkout.form.phoneNumber.validation.incorrect'),
    ),
});

/** What a guest fills in. */
export const customerInfoSchema = schemaLoggedInUser.extend({
  email: z
    .string(missingEmail)
    .min(1, missingEmail)
    .max(256, t('checkout.form.email.validation.maxLength'))
    .regex(z.regexes.email, t('checkout.form.email.validation.incorrect')),
  instructions: z.string().max(255, t('checkout.form.instructions.validation.maxLength')).optional(),
});
