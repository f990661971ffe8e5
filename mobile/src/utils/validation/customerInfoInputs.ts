/*
 * Describes the text fields of the checkout forms: labels, keyboards, autofill hints and refs. The
 * lists are built once, when the module loads, so the labels are translated at that moment, and
 * every form that uses a field shares its ref.
 */
import type { FormInputDescriptor } from '@corvane/ui-kit';
import { createRef } from 'react';
import type { TextInput } from 'react-native';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { t } from '../../locales/t';
import { replaceItemsInArray } from '../replaceItemsInArray';

/**
 * The descriptor is spread last, so it can override the defaults, as `instructions` does with
 * `isRequired`.
 */
const input = (descriptor: FormInputDescriptor): FormInputDescriptor => ({
  isRequired: true,
  ref: createRef<TextInput>(),
  ...descriptor,
});

const phoneFirst = [
  input({
    name: 'firstName',
    label: t('checkout.form.firstName.label'),
    placeholder: t('checkout.form.firstName.placeholder'),
    autoComplete: 'given-name',
    textContentType: 'givenName',
  }),
  input({
    name: 'lastName',
    label: t('checkout.form.lastName.label'),
    placeholder: t('checkout.form.lastName.placeholder'),
    autoComplete: 'family-name',
    textContentType: 'familyName',
  }),
  input({
    name: 'phoneNumber',
    label: t('checkout.form.phoneNumber.label'),
    placeholder: t('checkout.form.phoneNumber.placeholder'),
    isTooltipRequired: true,
    keyboardType: 'phone-pad',
    maskInputType: 'cel-phone',
    maxLength: 25,
    autoComplete: 'tel',
    textContentType: 'telephoneNumber',
  }),
  input({
    name: 'email',
    label: t('checkout.form.email.label'),
    placeholder: t('checkout.form.email.placeholder'),
    keyboardType: 'email-address',
    autoCorrect: false,
    autoComplete: 'email',
    textContentType: 'emailAddress',
  }),
];

/**
 * 2 and 3 are the indexes of `phoneNumber` and `email`. If you add or move a field in
 * `phoneFirst`, adapt them.
 */
const brandInputs = isBrandIn(BRAND_IDS.ZAQ) ? replaceItemsInArray(phoneFirst, 2, 3) : phoneFirst;

/** Lets the return key lead from field to field. */
export const modifyInputsArr = (inputs: readonly FormInputDescriptor[]): FormInputDescriptor[] =>
  inputs.map((descriptor, index) => ({
    ...descriptor,
    isSubmitHandle: true,
    blurOnSubmit: false,
    returnKeyType: index === inputs.length - 1 ? 'done' : 'next',
  }));

/**
 * Without `handlesSubmit`, returns the shared array itself, so callers mustn't change it.
 * Otherwise the descriptors are copies, but they keep the same refs.
 */
export const customerInfoInputs = (handlesSubmit?: boolean): FormInputDescriptor[] =>
  handlesSubmit ? modifyInputsArr(brandInputs) : brandInputs;

export const pickupInfoInputs = [
  input({
    name: 'instructions',
    label: t('checkout.form.instructions.label'),
    placeholder: t('checkout.form.instructions.placeholder'),
    isRequired: false,
  }),
];
