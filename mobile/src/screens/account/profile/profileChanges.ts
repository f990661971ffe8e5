import { getPhoneNumberFormatted } from '@corvane/format';
import { changedFields } from '../../../utils/account/changedFields';
import type { ProfileValues } from '../forms/profileRules';

/** The form's fields, except for the e-mail, which can't be edited. */
export const PROFILE_FIELDS = ['firstName', 'lastName', 'phone', 'zipCode', 'birthDate'] as const;

/** Returns the values in their saved format. This way, extra spaces or another phone format don't count as a change. */
const toSavedForm = ({ firstName, lastName, phone, zipCode, birthDate }: ProfileValues) => ({
  firstName: firstName.trim(),
  lastName: lastName.trim(),
  phone: getPhoneNumberFormatted(phone),
  zipCode,
  birthDate,
});

/** Returns the fields that the customer has changed, in the format in which they are saved. */
export const getProfileChanges = (typed: ProfileValues, stored: ProfileValues) =>
  changedFields(toSavedForm(typed), toSavedForm(stored));
