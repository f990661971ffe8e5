/*
 * Builds the descriptions of the inputs in the profile forms, with differences by brand.
 * `addAutoFill` wraps the name, phone and postal code fields and adds keyboard and autofill hints
 * when the caller wants them. `createProfileFields` puts the full list together, and its order
 * matters because the return key leads from one field to the next.
 */
import { EInputTypes, type FormInputDescriptor } from '@corvane/ui-kit';
import { DateTime } from 'luxon';
import { createRef } from 'react';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import {
  BRANDS_WITH_DOB_DISABLED,
  BRANDS_WITH_REQUIRED_PHONE,
  BRANDS_WITH_UPDATE_DOB_ENABLED,
  BRANDS_WITH_ZIP_CODE,
} from '../../../config/features/account';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';

/**
 * These hints are dropped as a whole when `autoFills` is false, including the label of the return
 * key. When it is true, each call creates a new ref, so a list built anew also has new refs.
 */
type AutoFill = Pick<FormInputDescriptor, 'autoComplete' | 'textContentType' | 'returnKeyType'>;

/**
 * Both brand checks run once, when the module is loaded.
 */
const isNobix = isBrandIn(BRAND_IDS.Nobix);
const hasZipCode = isBrandIn(BRANDS_WITH_ZIP_CODE);

export const themedColors = {
  placeholder: palette.grey[6],
  error: palette.error.main,
  disabledBorderColor: palette.grey[4],
  disabledBackgroundColor: palette.grey[1],
  disabledColor: palette.grey[5],
};

/** With `autoFills`, the return key also moves to the next field. */
export const addAutoFill = (autoFills: boolean, field: FormInputDescriptor, hints: AutoFill): FormInputDescriptor =>
  autoFills ? { ...field, ...hints, ref: createRef(), isSubmitHandle: true, blurOnSubmit: false } : field;

/**
 * Shared by both name fields. Correction is off because it would change unusual names.
 */
const NAME = { isRequired: true, maxLength: 150, autoCorrect: false, autoCapitalize: 'words' } as const;

export const createNameFields = (autoFills: boolean) => [
  addAutoFill(
    autoFills,
    {
      ...NAME,
      name: 'firstName',
      label: t('profile.form.firstName'),
      placeholder: t('checkout.form.firstName.placeholder'),
    },
    { autoComplete: 'given-name', textContentType: 'givenName', returnKeyType: 'next' },
  ),
  addAutoFill(
    autoFills,
    {
      ...NAME,
      name: 'lastName',
      label: t('profile.form.lastName'),
      placeholder: t('checkout.form.lastName.placeholder'),
    },
    { autoComplete: 'family-name', textContentType: 'familyName', returnKeyType: 'next' },
  ),
];

/**
 * Whether the number is required is left to the caller, as it differs between forms. The return
 * key says "next" only for brands where the postal code follows; otherwise this is the last field
 * of the chain and the key says "done".
 */
export const createPhoneField = (autoFills: boolean, isRequired: boolean) =>
  addAutoFill(
    autoFills,
    {
      name: 'phone',
      label: t('profile.form.phoneNumber'),
      placeholder: t('checkout.form.phoneNumber.placeholder'),
      isRequired,
      keyboardType: 'phone-pad',
      maskInputType: 'cel-phone',
      maxLength: 25,
    },
    { autoComplete: 'tel', textContentType: 'telephoneNumber', returnKeyType: hasZipCode ? 'next' : 'done' },
  );

/**
 * Carries no `isRequired`, unlike the name fields, and ends the chain with "done".
 */
const zipCodeField = (autoFills: boolean) =>
  addAutoFill(
    autoFills,
    {
      name: 'zipCode',
      label: t('profile.form.zipCode.label'),
      placeholder: t('checkout.form.zipcode.placeholder'),
      keyboardType: 'number-pad',
    },
    { autoComplete: 'postal-code', textContentType: 'postalCode', returnKeyType: 'done' },
  );

/**
 * Tries the text as it is and with the year added, each against three patterns. "2/29" fails
 * unchanged but becomes "2/29/2000", which fits `M/d/yyyy`; "1990-05-17" fits `yyyy-M-d` directly.
 * A missing or empty text fits none and gives `false`.
 */
const isDate = (text = '') =>
  // A date without a year gets the leap year 2000, so that 29 February is valid.
  [text, `${text}-2000`, `${text}/2000`].some((date) =>
    ['M-d-yyyy', 'M/d/yyyy', 'yyyy-M-d'].some((pattern) => DateTime.fromFormat(date, pattern).isValid),
  );

/**
 * The `stored` values decide what can still be edited. The e-mail is always disabled, and for
 * Nobix it is required only while none is saved, whereas other brands always require it. A saved
 * date of birth locks its field unless the brand allows updates, but only if `isDate` can read it:
 * an unreadable date keeps the picker enabled, so the customer can enter a proper one.
 */
export const createProfileFields = (
  autoFills: boolean,
  stored: { email?: string; birthDate?: string },
): FormInputDescriptor[] => [
  ...createNameFields(autoFills),
  createPhoneField(autoFills, isBrandIn(BRANDS_WITH_REQUIRED_PHONE)),
  ...(hasZipCode ? [zipCodeField(autoFills)] : []),
  {
    name: 'email',
    label: t('profile.form.email'),
    placeholder: t('checkout.form.email.placeholder'),
    isRequired: !isNobix || !stored.email,
    isDisabled: true,
    keyboardType: 'email-address',
    emailInfoMessage: isNobix ? t('profile.form.emailInfoMessage') : undefined,
  },
  {
    name: 'birthDate',
    label: t('profile.form.birthDate.label'),
    placeholder: t('profile.form.birthDate.placeholder'),
    // `false` means a text field without a date picker. ZAQ's customers can't change a saved date of birth.
    type: isDate(stored.birthDate) && isBrandIn(BRANDS_WITH_DOB_DISABLED) ? false : EInputTypes.DATEPICKER,
    isDisabled: isDate(stored.birthDate) && !isBrandIn(BRANDS_WITH_UPDATE_DOB_ENABLED),
    isLabelNeeded: isNobix,
    dateFormat: isNobix ? 'MM/DD/YYYY' : undefined,
  },
];
