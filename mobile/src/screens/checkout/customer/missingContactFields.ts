import { CONTACT_FIELDS, derive, type RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { CHECKOUT_WITHOUT_PHONE } from '../../../config/features/checkout';
import { t } from '../../../locales/t';
import { select } from '../../../store/select/select';
import { isContactDetailValid } from './customerInfo';

/**
 * True if the order needs a phone number. The driver of a delivery may have to call, and the back end finds a guest's
 * order by the number. For a member's pickup, it depends on the brand.
 */
const needsPhone = (state: RootState) =>
  select.user.isDelivery(state) || !select.user.isLoggedIn(state) || !isBrandIn(CHECKOUT_WITHOUT_PHONE);

/**
 * The contact details that are missing or invalid, so that the customer can't pay yet. An empty phone number is ignored
 * if the order doesn't need one. Details that are `undefined` in a member's profile are ignored, because the form for
 * editing the profile has no fields for them.
 */
export const missingContactFields = derive(
  [select.bag.requiredCheckout, select.user.isLoggedIn, needsPhone],
  (details, isMember, needsPhone) =>
    CONTACT_FIELDS.filter((field) => {
      const value = details[field];
      if (value === undefined || (field === 'phoneNumber' && !value && !needsPhone)) return false;
      return !isContactDetailValid(field, value, isMember);
    }),
);

/** Returns a sentence that names the missing details, or an empty string if none is missing. */
export function missingContactText(state: RootState): string {
  const field = missingContactFields(state).map((name) => t(`checkout.form.${name}.inSentence`));
  return field.length > 0 ? t('checkout.customerInfoMissing', { field: field.join(' and ') }) : '';
}
