import { CONTACT_FIELDS, derive, type RootState } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { CHECKOUT_WITHOUT_PHONE } from '../../../config/features/checkout';
import { t } from '../../../locales/t';
import { select } from '../../../store/select/select';
import { isContactDetailValid } from './customerInfo';

const needsPhone = (state: RootState) =>
  select.user.isDelivery(state) || !select.user.isLoggedIn(state) || !isBrandIn(CHECKOUT_WITHOUT_PHONE);

/** Includes invalid details. The customer can't pay until this list is empty. */
export const missingContactFields = derive(
  [select.bag.requiredCheckout, select.user.isLoggedIn, needsPhone],
  (details, isMember, needsPhone) =>
    CONTACT_FIELDS.filter((field) => {
      // Members can't edit their e-mail, so an order may lack it.
      if (isMember && field === 'email') return false;
      const value = details[field];
      const isOptional = field === 'phoneNumber' && !needsPhone;
      // Only TypeScript needs the check for `undefined`, because a missing detail is an empty string here.
      if (value === undefined || (isOptional && !value)) return false;
      return !isContactDetailValid(field, value, isMember);
    }),
);

export function missingContactText(state: RootState): string {
  const field = missingContactFields(state).map((name) => t(`checkout.form.${name}.inSentence`));
  return field.length > 0 ? t('checkout.customerInfoMissing', { field: field.join(' and ') }) : '';
}
