// Create this file's schemas once per form. Each new schema repeats the requests that check names and ZIP codes.
import { type CoreDispatch, EExtraObjectsCountry, EGeocodingStatus } from '@corvane/core';
import { DateTime } from 'luxon';
import { z } from 'zod';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_ZIP_CODE } from '../../../config/features/account';
import { t } from '../../../locales/t';
import { queryApi } from '../../../store/appStore';
import { nameRule, phoneRule } from '../../../utils/validation/personRules';
import { cacheTest } from './cacheTest';

const MINIMUM_AGE = 18;
const UNTRACKED = { track: false };
const isNobix = isBrandIn(BRAND_IDS.Nobix);
const { postNameProfanityValidation, validateZipcodeWithGoogleApi } = queryApi.endpoints;

export function blocksSaving(error?: { message?: string }): boolean {
  if (!error) return false;
  // If a name couldn't be checked for profanity, keep the button enabled, because a press repeats the check.
  const isUncheckedName = isNobix && error.message === t('checkout.form.firstLastName.validation.unchecked');
  return !isUncheckedName;
}

function checkedName(fieldName: string, missing: string, dispatch: CoreDispatch, stored = '') {
  const rule = nameRule(fieldName, { missing }, stored);
  if (!isNobix) return rule;

  const isAllowed = cacheTest(async (name) => {
    const { data } = await dispatch(postNameProfanityValidation.initiate(name, UNTRACKED));
    return data;
  });
  // With `pipe`, the back end checks only names that have passed the other rules.
  return rule.pipe(
    z.string().superRefine(async (name, { addIssue }) => {
      const answer = name === stored.trim() || (await isAllowed(name));
      if (answer) return;
      const reason = answer === undefined ? 'unchecked' : 'profanity';
      addIssue({ code: 'custom', message: t(`checkout.form.firstLastName.validation.${reason}`) });
    }),
  );
}

/** Also accepts the saved code (`stored`), which may be old or foreign. */
function checkedZipCode(dispatch: CoreDispatch, stored = '') {
  const isStored = (zipCode: string) => zipCode === stored.trim();
  const fits = (pattern: RegExp) => (zipCode: string) => isStored(zipCode) || pattern.test(zipCode);
  const exists = cacheTest(async (zipCode) => {
    const request = { zipCode, countryCode: EExtraObjectsCountry.US };
    const { data } = await dispatch(validateZipcodeWithGoogleApi.initiate(request, UNTRACKED));
    return data && data.status === EGeocodingStatus.OK;
  });
  const mayExist = async (zipCode: string) => (await exists(zipCode)) !== false;
  const unknown = t('checkout.form.zipcode.validation.googleApiInvalidZipcode');

  return z
    .string()
    .trim()
    .refine(fits(/^[\d-]*$/), t('checkout.form.zipcode.validation.characters'))
    .refine(fits(/^(\d{5}(-\d{4})?)?$/), t('checkout.form.zipcode.validation.incorrect'))
    .pipe(z.string().refine((zipCode) => isStored(zipCode) || zipCode.length !== 5 || mayExist(zipCode), unknown));
}

function isOfAge(birthDate: string): boolean {
  const born = DateTime.fromFormat(birthDate, birthDate.includes('-') ? 'MM-dd-yyyy' : 'MM/dd/yyyy');
  return born.isValid && born.plus({ years: MINIMUM_AGE }) <= DateTime.now();
}

type StoredNames = { firstName?: string; lastName?: string };

export const createNamesSchema = (dispatch: CoreDispatch, { firstName, lastName }: StoredNames) =>
  z.object({
    firstName: checkedName('First Name', t('checkout.form.firstName.validation.incomplete'), dispatch, firstName),
    lastName: checkedName('Last Name', t('checkout.form.lastName.validation.incomplete'), dispatch, lastName),
  });

/** Also accepts the saved number (`stored`), even if it breaks newer rules. */
export const createPhoneSchema = (stored: string) =>
  z.object({
    phone: phoneRule(
      {
        missing: t('checkout.form.phoneNumber.validation.incomplete'),
        incorrect: t('checkout.form.phoneNumber.validation.incorrect'),
      },
      stored,
    ),
  });

type StoredProfile = StoredNames & { phone: string; zipCode?: string; birthDate?: string };

export const createProfileSchema = (dispatch: CoreDispatch, stored: StoredProfile) =>
  createNamesSchema(dispatch, stored).extend({
    ...createPhoneSchema(stored.phone).shape,
    zipCode: isBrandIn(BRANDS_WITH_ZIP_CODE) ? checkedZipCode(dispatch, stored.zipCode) : z.string(),
    // The customer can't edit the e-mail here, so an error would block the form for good.
    email: z.string(),
    birthDate: isNobix
      ? z
          .string()
          .refine(
            (date) => !date || date === stored.birthDate || isOfAge(date),
            t('profile.form.birthDate.ageRestrictions'),
          )
      : z.string(),
  });

export type ProfileValues = z.output<ReturnType<typeof createProfileSchema>>;
