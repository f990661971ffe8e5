import { FORGOTTEN_CARD, type PaymentCard, type RootState } from '@corvane/core';
import { isBrandIn } from '../../../../config/brand';
import { BRAND_IDS } from '../../../../config/brandIds';
import { t } from '../../../../locales/t';
import { select } from '../../../../store/select/select';
import { findCardToPay } from '../../../../utils/payment/savedCards';
import { missingContactFields, missingContactText } from '../../customer/missingContactFields';

/** `Nobix` leaves out expired cards. */
export const payableCards = (state: RootState): readonly PaymentCard[] =>
  isBrandIn(BRAND_IDS.Nobix) ? select.user.activeCreditCards(state) : select.user.creditCards(state);

/** The customer's choice, the preferred card, or else the first card. */
export const savedCardForPayment = (state: RootState): PaymentCard | undefined =>
  findCardToPay(payableCards(state), select.payment.chosenCard(state));

export function whyChosenPaymentUnavailable(state: RootState): string | undefined {
  const { isPayInStoreEnabled, optedPayInStore } = select.user;
  if (optedPayInStore(state)) return isPayInStoreEnabled(state) ? undefined : t('checkout.payInStoreNotOffered');
  const chosen = select.payment.chosenCard(state);
  const card = savedCardForPayment(state);
  // After a restart, the app has forgotten the chosen card. With several cards, the wrong one could be charged.
  if (chosen === FORGOTTEN_CARD) return payableCards(state).length > 1 ? t('checkout.chosenCardForgotten') : undefined;
  return chosen && card && card.token !== chosen ? t('checkout.chosenCardGone') : undefined;
}

export const isContactComplete = (state: RootState): boolean => missingContactFields(state).length === 0;

const lacksPickupOption = (state: RootState): boolean =>
  select.checkout.needsPickupOption(state) && !select.checkout.selectedOptionForPickUp(state);

const missingOptionText = (state: RootState) => (lacksPickupOption(state) ? t('checkout.choosePickupOption') : '');

export function missingInputText(state: RootState): string {
  // Don't report missing contact details until the member's profile has loaded, because the profile may contain them.
  const details = select.user.isProfileMissing(state) ? '' : missingContactText(state);
  return [details, missingOptionText(state)].filter(Boolean).join(' ');
}

/** Leaves out a member's contact details, because another section of checkout announces them. */
export const missingInputAnnouncement = (state: RootState): string =>
  (select.user.isLoggedIn(state) ? missingOptionText : missingInputText)(state);

/** An "active" pay button can still be disabled, for example while the price is loading. */
export const isPayButtonActive = (state: RootState): boolean =>
  isContactComplete(state) && !lacksPickupOption(state) && !select.checkout.tipErrorMessage(state);
