import { getPhoneNumberFormatted } from '@corvane/format';
import { changedFields } from '../../../utils/account/changedFields';
import type { ProfileValues } from '../forms/profileRules';

/** Without the e-mail, which can't be edited. */
export const PROFILE_FIELDS = ['firstName', 'lastName', 'phone', 'zipCode', 'birthDate'] as const;

/** In the saved format, extra spaces or another phone format don't count as a change. */
const toSavedForm = ({ firstName, lastName, phone, zipCode, birthDate }: ProfileValues) => ({
  firstName: firstName.trim(),
  lastName: lastName.trim(),
  phone: getPhoneNumberFormatted(phone),
  zipCode,
  birthDate,
});

export const getProfileChanges = (typed: ProfileValues, stored: ProfileValues) =>
  changedFields(toSavedForm(typed), toSavedForm(stored));
