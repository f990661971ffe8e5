/*
 * Defines the validation rules and input descriptions for two different names: the nickname of a
 * card and the name of its holder. The holder's first and last name are validated as separate
 * fields and joined into one string at the end.
 */
import type { FormInputDescriptor } from '@corvane/ui-kit';
import { createRef } from 'react';
import { z } from 'zod';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { t } from '../../locales/t';
import { isAlphaCharsOnly } from '../../utils/validation/isAlphaCharsOnly';

const MAX_NICKNAME_LENGTH = 20;
const MAX_NAME_LENGTH = 64;

/**
 * The brand selects a function, so the text is looked up when `nicknameRule` calls it.
 */
const cardNameAlphaCharsError = byBrand(
  { [BRAND_IDS.ZAQ]: () => t('common.validationError', { fieldName: 'Card Nickname' }) },
  () => t('account.cardName.validation.alpha'),
);

/**
 * Trimming comes first, so spaces at the ends don't count towards the maximum: "  Anna  " is
 * checked as 4 characters. No minimum is set, unlike for the holder's name.
 */
export const nicknameRule = (tooLongMessage: string) =>
  z.string().trim().max(MAX_NICKNAME_LENGTH, tooLongMessage).check(isAlphaCharsOnly(cardNameAlphaCharsError()));

/** For the card's nickname. For the card holder's name, use `schemaCardholderName`. */
export const schemaCardName = z.object({ cardName: nicknameRule(t('account.cardName.validation.maxLength')) });

/** The field for the card's nickname, not for the card holder's name. */
export const cardNameInput: FormInputDescriptor = {
  name: 'cardName',
  label: t('account.cardName.label'),
  textContentType: 'nickname',
  autoComplete: 'off',
};

type NameField = 'cardholderFirstName' | 'cardholderLastName';

/**
 * Because of the trimming, a name that consists only of spaces becomes empty and fails `min(1)`.
 */
const nameRule = (field: NameField, stored?: string) =>
  z
    .string()
    .trim()
    .max(MAX_NAME_LENGTH, t(`account.${field}.validation.maxLength`))
    .check(isAlphaCharsOnly(t('common.validationError', { fieldName: t(`account.${field}.label`) }), stored))
    .min(1, t(`account.${field}.validation.incomplete`));

/** Allows unusual characters if the profile contains the same name. */
export const schemaCardholderName = (profile: { firstName?: string; lastName?: string }) =>
  z.object({
    cardholderFirstName: nameRule('cardholderFirstName', profile.firstName),
    cardholderLastName: nameRule('cardholderLastName', profile.lastName),
  });

export type CardholderName = z.infer<ReturnType<typeof schemaCardholderName>>;

/**
 * If `autoFill` is false, spreading it adds nothing, so the field gets no submit options either.
 * Each call creates a new ref, so the two fields don't share one.
 */
const nameInput = (name: NameField, autoFill: Partial<FormInputDescriptor> | false): FormInputDescriptor => ({
  name,
  label: t(`account.${name}.label`),
  placeholder: t(`account.${name}.placeholder`),
  isRequired: true,
  autoCorrect: false,
  autoCapitalize: 'words',
  ref: createRef(),
  ...(autoFill && { blurOnSubmit: false, isSubmitHandle: true, ...autoFill }),
});

/** With `hasAutoFill`, the phone can fill in the name. */
export const cardholderNameInputs = (hasAutoFill: boolean) => [
  nameInput(
    'cardholderFirstName',
    hasAutoFill && { autoComplete: 'given-name', textContentType: 'givenName', returnKeyType: 'next' },
  ),
  nameInput(
    'cardholderLastName',
    hasAutoFill && { autoComplete: 'family-name', textContentType: 'familyName', returnKeyType: 'done' },
  ),
];

/**
 * Trims the parts but keeps the space between them: " Ann " and "Lee" give "Ann Lee". Two empty
 * names give a single space, not an empty string.
 */
export const constructNameOnCardFromNames = (firstName: string, lastName: string) =>
  `${firstName.trim()} ${lastName.trim()}`;
