import { FORGOTTEN_CARD, type PaymentCard, type RootState } from '@corvane/core';
import { isBrandIn } from '../../../../config/brand';
import { BRAND_IDS } from '../../../../config/brandIds';
import { t } from '../../../../locales/t';
import { select } from '../../../../store/select/select';
import { findCardToPay } from '../../../../utils/payment/savedCards';
import { missingContactFields, missingContactText } from '../../customer/missingContactFields';

/** The saved cards that checkout offers. Only Nobix leaves out the expired ones. */
export const payableCards = (state: RootState): readonly PaymentCard[] =>
  isBrandIn(BRAND_IDS.Nobix) ? select.user.activeCreditCards(state) : select.user.creditCards(state);

/** The card that the main button names, and that pays unless another one is chosen on the way. */
export const cardToPay = (state: RootState): PaymentCard | undefined =>
  findCardToPay(payableCards(state), select.payment.chosenCard(state));

/** Why the button doesn't offer to pay as the customer has chosen. */
export function whyChosenPaymentUnavailable(state: RootState): string | undefined {
  const { isPayInStoreEnabled, optedPayInStore } = select.user;
  if (optedPayInStore(state)) return isPayInStoreEnabled(state) ? undefined : t('checkout.payInStoreNotOffered');
  const chosen = select.payment.chosenCard(state);
  const card = cardToPay(state);
  if (chosen === FORGOTTEN_CARD) return payableCards(state).length > 1 ? t('checkout.chosenCardForgotten') : undefined;
  return chosen && card && card.token !== chosen ? t('checkout.chosenCardGone') : undefined;
}

export const isContactComplete = (state: RootState): boolean => missingContactFields(state).length === 0;

const lacksPickupOption = (state: RootState): boolean =>
  select.checkout.needsPickupOption(state) && !select.checkout.selectedOptionForPickUp(state);

const missingOptionText = (state: RootState) => (lacksPickupOption(state) ? t('checkout.choosePickupOption') : '');

/** Why the pay buttons wait, for the customer to read beside them. */
export function missingInputText(state: RootState): string {
  // Until a member's profile has been read, its details only seem to be missing.
  const details = select.user.isProfileMissing(state) ? '' : missingContactText(state);
  return [details, missingOptionText(state)].filter(Boolean).join(' ');
}

/** What a screen reader says of it. A member's details, further up, say by themselves what they lack. */
export const missingInputAnnouncement = (state: RootState): string =>
  (select.user.isLoggedIn(state) ? missingOptionText : missingInputText)(state);

export const isPayButtonActive = (state: RootState): boolean =>
  isContactComplete(state) && !lacksPickupOption(state) && !select.checkout.tipErrorMessage(state);
