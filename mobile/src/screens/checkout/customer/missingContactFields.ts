import { CONTACT_FIELDS, derive, type RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { CHECKOUT_WITHOUT_PHONE } from '../../../config/features/checkout';
import { t } from '../../../locales/t';
import { select } from '../../../store/select/select';
import { isContactDetailValid } from './customerInfo';

/**
 * True if the order needs a phone number: for a delivery, because the driver may have to call, and for a guest, because
 * the back end finds a guest's order by the number. Only some brands let members order a pickup without one.
 */
const needsPhone = (state: RootState) =>
  select.user.isDelivery(state) || !select.user.isLoggedIn(state) || !isBrandIn(CHECKOUT_WITHOUT_PHONE);

/**
 * The contact details that the customer must enter or correct before paying. Leaves out a detail that the member's
 * profile doesn't contain, because the member's form doesn't ask for it either. Also leaves out an empty phone number
 * if the order doesn't need one.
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
