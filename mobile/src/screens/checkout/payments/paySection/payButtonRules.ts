import { FORGOTTEN_CARD, type PaymentCard, type RootState } from '@corvane/core';
import { isBrandIn } from '../../../../config/brand';
import { BRAND_IDS } from '../../../../config/brandIds';
import { t } from '../../../../locales/t';
import { select } from '../../../../store/select/select';
import { findCardToPay } from '../../../../utils/payment/savedCards';
import { missingContactFields, missingContactText } from '../../customer/missingContactFields';

/** The saved credit and debit cards that checkout lists. Only `Nobix` leaves out the expired ones. */
export const payableCards = (state: RootState): readonly PaymentCard[] =>
  isBrandIn(BRAND_IDS.Nobix) ? select.user.activeCreditCards(state) : select.user.creditCards(state);

/** The saved card to pay with: the customer's choice, the preferred card, or else the first card. */
export const savedCardForPayment = (state: RootState): PaymentCard | undefined =>
  findCardToPay(payableCards(state), select.payment.chosenCard(state));

/** Returns a warning if the order can't be paid with the payment method that the customer chose. */
export function whyChosenPaymentUnavailable(state: RootState): string | undefined {
  const { isPayInStoreEnabled, optedPayInStore } = select.user;
  if (optedPayInStore(state)) return isPayInStoreEnabled(state) ? undefined : t('checkout.payInStoreNotOffered');
  const chosen = select.payment.chosenCard(state);
  const card = savedCardForPayment(state);
  // A restart makes the app forget the chosen card. Warn if there are several cards, because the wrong one could be
  // charged.
  if (chosen === FORGOTTEN_CARD) return payableCards(state).length > 1 ? t('checkout.chosenCardForgotten') : undefined;
  return chosen && card && card.token !== chosen ? t('checkout.chosenCardGone') : undefined;
}

/** True if the order has all contact details that it needs, and they are valid. */
export const isContactComplete = (state: RootState): boolean => missingContactFields(state).length === 0;

const lacksPickupOption = (state: RootState): boolean =>
  select.checkout.needsPickupOption(state) && !select.checkout.selectedOptionForPickUp(state);

const missingOptionText = (state: RootState) => (lacksPickupOption(state) ? t('checkout.choosePickupOption') : '');

/** Says what the customer still has to enter before paying. Shown above the pay buttons. */
export function missingInputText(state: RootState): string {
  // Don't report missing contact details until the member's profile has loaded, because the profile may contain them.
  const details = select.user.isProfileMissing(state) ? '' : missingContactText(state);
  return [details, missingOptionText(state)].filter(Boolean).join(' ');
}

/**
 * Returns what screen readers announce about missing input. Leaves out a member's contact details, because another
 * section of checkout announces them.
 */
export const missingInputAnnouncement = (state: RootState): string =>
  (select.user.isLoggedIn(state) ? missingOptionText : missingInputText)(state);

/**
 * True if the contact details, the pickup option and the tip are valid. An "active" pay button can still be disabled,
 * for example while the price is loading.
 */
export const isPayButtonActive = (state: RootState): boolean =>
  isContactComplete(state) && !lacksPickupOption(state) && !select.checkout.tipErrorMessage(state);
