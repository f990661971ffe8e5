import { type ContactField, mapContactFields } from '@corvane/core';
import type { FormInputDescriptor } from '@corvane/ui-kit';
import { createRef } from 'react';
import type { TextInput } from 'react-native';
import { z } from 'zod';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { nameRule, phoneRule } from '../../../utils/validation/personRules';
import { replaceItemsInArray } from './replaceItemsInArray';

const MAX_INSTRUCTIONS_LENGTH = 255;

type Entry = {
  /** Accepts an unusual name or number if `profileValue` is the same, because the member couldn't order otherwise. */
  rule: (profileValue?: string) => z.ZodType<string, string>;
  input: Partial<FormInputDescriptor>;
};

const nameEntry = (field: 'firstName' | 'lastName', fieldName: string, autoFill: Entry['input']): Entry => ({
  rule: (profileValue) =>
    nameRule(
      fieldName,
      {
        tooLong: t(`checkout.form.${field}.validation.maxLength`),
        missing: t(`checkout.form.${field}.validation.incomplete`),
      },
      profileValue,
    ),
  input: {
    label: t(`checkout.form.${field}.label`),
    placeholder: t(`checkout.form.${field}.placeholder`),
    autoCorrect: false,
    autoCapitalize: 'words',
    ...autoFill,
  },
});

/** The form shows the fields in this sequence, except at `ZAQ`. */
const FIELDS: Record<ContactField, Entry> = {
  firstName: nameEntry('firstName', 'First Name', { autoComplete: 'given-name', textContentType: 'givenName' }),
  lastName: nameEntry('lastName', 'Last Name', { autoComplete: 'family-name', textContentType: 'familyName' }),
  phoneNumber: {
    rule: (profileValue) =>
      phoneRule(
        {
          missing: t('checkout.form.phoneNumber.validation.incomplete'),
          incorrect: t('checkout.form.phoneNumber.validation.incorrect'),
        },
        profileValue,
      ),
    input: {
      label: t('checkout.form.phoneNumber.label'),
      placeholder: t('checkout.form.phoneNumber.placeholder'),
      isTooltipRequired: true,
      keyboardType: 'phone-pad',
      maskInputType: 'cel-phone',
      maxLength: 25,
      autoComplete: 'tel',
      textContentType: 'telephoneNumber',
    },
  },
  email: {
    rule: () =>
      z
        .string()
        .trim()
        .min(1, t('checkout.form.email.validation.incomplete'))
        .max(256, t('checkout.form.email.validation.maxLength'))
        .regex(z.regexes.email, t('checkout.form.email.validation.incorrect')),
    input: {
      label: t('checkout.form.email.label'),
      placeholder: t('checkout.form.email.placeholder'),
      keyboardType: 'email-address',
      autoCorrect: false,
      autoCapitalize: 'none',
      autoComplete: 'email',
      textContentType: 'emailAddress',
    },
  },
};

export const isContactDetailValid = (field: ContactField, value: string, isFromProfile: boolean) =>
  FIELDS[field].rule(isFromProfile ? value : undefined).safeParse(value).success;

export function memberInfoSchema(profile: Partial<Record<ContactField, string>>) {
  const phoneNumber = FIELDS.phoneNumber.rule(profile.phoneNumber);
  return z.object({
    firstName: FIELDS.firstName.rule(profile.firstName),
    lastName: FIELDS.lastName.rule(profile.lastName),
    // Members can save their name without adding a number. If an order needs one, checkout says so.
    phoneNumber: profile.phoneNumber ? phoneNumber : phoneNumber.or(z.literal('')),
    // No rule for the e-mail: the customer can't edit it here, so an error would always block the form.
    email: z.string(),
  });
}

/** For a guest's contact details and the delivery instructions. For members, use `memberInfoSchema`. */
export const customerInfoSchema = () =>
  z.object({
    ...mapContactFields((field) => FIELDS[field].rule()),
    instructions: z
      .string()
      .max(MAX_INSTRUCTIONS_LENGTH, t('checkout.form.instructions.validation.maxLength'))
      .optional(),
  });

const asInput = (name: string, descriptor: Partial<FormInputDescriptor>): FormInputDescriptor => ({
  name,
  isRequired: true,
  ref: createRef<TextInput>(),
  ...descriptor,
});

const phoneFirst = Object.entries(FIELDS).map(([name, { input }]) => asInput(name, input));

// `ZAQ` shows the e-mail before the phone number.
const brandInputs = isBrandIn(BRAND_IDS.ZAQ) ? replaceItemsInArray(phoneFirst, 2, 3) : phoneFirst;

/** Makes the keyboard's return key move to the next field. */
export const modifyInputsArr = (inputs: readonly FormInputDescriptor[]): FormInputDescriptor[] =>
  inputs.map((descriptor, index) => ({
    ...descriptor,
    isSubmitHandle: true,
    blurOnSubmit: false,
    returnKeyType: index === inputs.length - 1 ? 'done' : 'next',
  }));

export const customerInfoInputs = (handlesSubmit?: boolean): FormInputDescriptor[] =>
  handlesSubmit ? modifyInputsArr(brandInputs) : brandInputs;

/** Despite the name, the field for delivery instructions. */
export const pickupInfoInputs = [
  asInput('instructions', {
    label: t('checkout.form.instructions.label'),
    placeholder: t('checkout.form.instructions.placeholder'),
    isRequired: false,
    maxLength: MAX_INSTRUCTIONS_LENGTH,
  }),
];
