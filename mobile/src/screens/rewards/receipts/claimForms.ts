/*
 * Defines the validation rules and input descriptions of the two forms for claiming a receipt by
 * hand: one for the claim number, one for the receipt's details. Rules trim the text first, then
 * normalise it where needed, then check its format, so parsing returns the cleaned text. Labels
 * and messages are translated once, when the module loads.
 */
import { asPlainAmount } from '@corvane/format';
import { isBrowser, os } from '@corvane/platform';
import { EInputTypes, type FormInputDescriptor } from '@corvane/ui-kit';
import { z } from 'zod';
import { t } from '../../../locales/t';

// Don't change the order of a field's checks. The field shows the message of the first failed check.

const MAX_LENGTH = 20;
const DIGITS = /^\d+$/;
/** For example, "42-240602-1057-1234": restaurant, date, check (bill) number, and amount in cents. */
const CLAIM_NUMBER = /^\d{1,4}-\d{6}-\d{1,8}-\d{1,8}$/;
/**
 * Accepts 0, 05, 12 and 0.50. Rejects 012, because a leading zero may be followed by just one
 * digit from 1 to 9, and 1.5, because cents need two digits.
 */
const AMOUNT = /^(\d|\d[1-9]|[1-9]\d*)(\.\d{2})?$/;

/**
 * Trims before measuring, so a text of spaces counts as missing. A value that isn't a string gets
 * the same message.
 */
const required = (message: string) => z.string(message).trim().min(1, message);

/** Some keyboards insert a longer dash instead of a hyphen. */
const withHyphens = (text: string) => text.replace(/[\p{Pd}−]/gu, '-');

/**
 * The first pattern finds wrong characters, the second a wrong layout. So "12a" fails both but
 * shows the message about digits, while "12345-240315-1-1" fails just the second, as its first
 * group has five digits.
 */
export const enterClaimNumberFormSchema = z.object({
  claimNumber: required(t('enterClaimNumberModal.form.claimNumber.validation.incomplete'))
    .overwrite(withHyphens)
    .regex(/^[\d-]+$/, t('enterClaimNumberModal.form.claimNumber.validation.digits'))
    .regex(CLAIM_NUMBER, t('enterClaimNumberModal.form.claimNumber.validation.pattern')),
});

export const enterClaimNumberFormInput: FormInputDescriptor[] = [
  {
    name: 'claimNumber',
    isRequired: true,
    label: t('enterClaimNumberModal.form.claimNumber.label'),
    placeholder: t('enterClaimNumberModal.form.claimNumber.placeholder'),
    autoCorrect: false,
    // The claim number contains hyphens, which an iPhone's phone pad lacks. Browsers may also run on an iPhone.
    keyboardType: os === 'ios' || isBrowser ? 'numbers-and-punctuation' : 'phone-pad',
  },
];

/**
 * The name is part of the translation key, so both fields need the same set of validation texts.
 */
const numberRule = (name: 'storeNumber' | 'checkNumber') =>
  required(t(`enterReceiptDetailsModal.form.${name}.validation.incomplete`))
    .regex(DIGITS, t(`enterReceiptDetailsModal.form.${name}.validation.digits`))
    .max(MAX_LENGTH, t(`enterReceiptDetailsModal.form.${name}.validation.maxLength`));

/**
 * The total is made plain before its check: "12,34" becomes "12.34", and "$5" becomes "5". The
 * date is only checked for presence, since its input is a date picker.
 */
export const enterReceiptDetailsFormSchema = z.object({
  storeNumber: numberRule('storeNumber'),
  date: required(t('enterReceiptDetailsModal.form.date.validation.incomplete')),
  checkNumber: numberRule('checkNumber'),
  total: required(t('enterReceiptDetailsModal.form.total.validation.incomplete'))
    .overwrite(asPlainAmount)
    .regex(AMOUNT, t('enterReceiptDetailsModal.form.total.validation.number'))
    .max(MAX_LENGTH, t('enterReceiptDetailsModal.form.total.validation.maxLength')),
});

/**
 * The name must match a key of enterReceiptDetailsFormSchema, and it also selects the
 * translations.
 */
const receiptInput = (name: 'storeNumber' | 'date' | 'checkNumber' | 'total') => ({
  name,
  isRequired: true,
  label: t(`enterReceiptDetailsModal.form.${name}.label`),
  placeholder: t(`enterReceiptDetailsModal.form.${name}.placeholder`),
});

const numberInput = (name: 'storeNumber' | 'checkNumber'): FormInputDescriptor => ({
  ...receiptInput(name),
  helpText: t(`enterReceiptDetailsModal.form.${name}.helpText`),
  keyboardType: 'numeric',
  returnKeyType: 'done',
});

export const enterReceiptDetailsFormInput: FormInputDescriptor[] = [
  numberInput('storeNumber'),
  { ...receiptInput('date'), type: EInputTypes.DATEPICKER, dateFormat: 'MM/DD/YYYY' },
  numberInput('checkNumber'),
  { ...receiptInput('total'), keyboardType: 'decimal-pad', returnKeyType: 'done' },
];
