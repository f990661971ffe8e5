import { getPhoneNumberFormatted } from '@corvane/format';
import { changedFields } from '../../../utils/account/changedFields';
import type { ProfileValues } from '../forms/profileRules';

/** The customer can't edit the e-mail. */
export const PROFILE_FIELDS = ['firstName', 'lastName', 'phone', 'zipCode', 'birthDate'] as const;

/** The values as they would be saved, so that blanks and a number's punctuation make no difference. */
const asSaved = ({ firstName, lastName, phone, zipCode, birthDate }: ProfileValues) => ({
  firstName: firstName.trim(),
  lastName: lastName.trim(),
  phone: getPhoneNumberFormatted(phone),
  zipCode,
  birthDate,
});

export const getProfileChanges = (typed: ProfileValues, stored: ProfileValues) =>
  changedFields(asSaved(typed), asSaved(stored));
