import { CONTACT_FIELDS, derive, type RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { CHECKOUT_WITHOUT_PHONE } from '../../../config/features/checkout';
import { t } from '../../../locales/t';
import { select } from '../../../store/select/select';
import { isContactDetailValid } from './customerInfo';

/** A driver must be able to call the customer, and a guest's order is found again by its number. */
const needsPhone = (state: RootState) =>
  select.user.isDelivery(state) || !select.user.isLoggedIn(state) || !isBrandIn(CHECKOUT_WITHOUT_PHONE);

/** The contact fields that keep this order from being paid. A member is asked only for what a profile can hold. */
export const missingContactFields = derive(
  [select.bag.requiredCheckout, select.user.isLoggedIn, needsPhone],
  (details, isMember, needsPhone) =>
    CONTACT_FIELDS.filter((field) => {
      const value = details[field];
      if (value === undefined || (field === 'phoneNumber' && !value && !needsPhone)) return false;
      return !isContactDetailValid(field, value, isMember);
    }),
);

/** Says which details are missing; empty when none is. */
export function missingContactText(state: RootState): string {
  const field = missingContactFields(state).map((name) => t(`checkout.form.${name}.inSentence`));
  return field.length > 0 ? t('checkout.customerInfoMissing', { field: field.join(' and ') }) : '';
}
