/*
 * Defines the checks for the customer's details at checkout. The guest schema extends the
 * signed-in one, so a change to a name or phone rule affects both.
 */
import { z } from 'zod';
import { t } from '../../locales/t';
import { nameRule, phoneRule } from './personRules';

/**
 * Used twice: for a value that isn't a string, and for an empty one. An empty email also fails the
 * pattern, so `min` must come first for this message to be the first issue.
 */
const missingEmail = t('checkout.form.email.validation.incomplete');

/** What a signed-in customer can edit at checkout. */
export const schemaLoggedInUser = z.object({
  firstName: nameRule('First Name', {
    tooLong: t('checkout.form.firstName.validation.maxLength'),
    missing: t('checkout.form.firstName.validation.incomplete'),
  }),
  lastName: nameRule('Last Name', {
    tooLong: t('checkout.form.lastName.validation.maxLength'),
    missing: t('checkout.form.lastName.validation.incomplete'),
  }),
  phoneNumber: phoneRule({
    missing: t('checkout.form.phoneNumber.validation.incomplete'),
    tooShort: t('checkout.form.phoneNumber.validation.incorrect'),
  }),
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
