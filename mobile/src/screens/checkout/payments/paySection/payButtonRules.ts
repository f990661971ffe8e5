import type { PaymentCard, RootState } from '@corvane/core';
import { isBrandIn } from '../../../../config/brand';
import { BRAND_IDS } from '../../../../config/brandIds';
import { CHECKOUT_WITHOUT_PHONE } from '../../../../config/features/checkout';
import { select } from '../../../../store/select/select';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

const MIN_PHONE_LENGTH = 10;

/** The saved cards that checkout offers. Only Nobix leaves out the expired ones. */
export const payableCards = (state: RootState): readonly PaymentCard[] =>
  isBrandIn(Nobix) ? select.user.activeCreditCards(state) : select.user.creditCards(state);

export function hasContactDetails(state: RootState): boolean {
  const { firstName, lastName, email, phoneNumber = '' } = select.bag.requiredCheckout(state);
  const hasPhone = isBrandIn(CHECKOUT_WITHOUT_PHONE) || phoneNumber.length >= MIN_PHONE_LENGTH;
  return !!firstName && !!lastName && !!email && hasPhone;
}

export const lacksPickupOption = (state: RootState): boolean =>
  select.checkout.showsPickupOptions(state) && !select.checkout.selectedOptionForPickUp(state);

export function isPayButtonActive(state: RootState, isContactComplete: boolean): boolean {
  if (select.user.isPayInStoreEnabled(state)) return true;
  const takesProfileAsItIs = isBrandIn(Nobix) && select.user.isLoggedIn(state);
  return (
    isBrandIn([Mervos, ZAQ, Nobix]) &&
    (isContactComplete || takesProfileAsItIs) &&
    !lacksPickupOption(state) &&
    !select.checkout.tipErrorMessage(state)
  );
}
