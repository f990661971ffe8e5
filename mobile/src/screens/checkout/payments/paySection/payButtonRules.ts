import type { PaymentCard, RootState } from '@corvane/core';
import { isBrandIn } from '../../../../config/brand';
import { BRAND_IDS } from '../../../../config/brandIds';
import { t } from '../../../../locales/t';
import { select } from '../../../../store/select/select';
import { missingDetails, missingDetailsText } from '../../customer/missingDetails';

/** The saved cards that checkout offers. Only Nobix leaves out the expired ones. */
export const payableCards = (state: RootState): readonly PaymentCard[] =>
  isBrandIn(BRAND_IDS.Nobix) ? select.user.activeCreditCards(state) : select.user.creditCards(state);

export const isContactComplete = (state: RootState): boolean => missingDetails(state).length === 0;

const lacksPickupOption = (state: RootState): boolean =>
  select.checkout.needsPickupOption(state) && !select.checkout.selectedOptionForPickUp(state);

/** Why the pay buttons wait, for the customer to read beside them. A member's details say it themselves. */
export function whatIsMissing(state: RootState): string {
  const missing = select.user.isLoggedIn(state) ? '' : missingDetailsText(state);
  return missing || (lacksPickupOption(state) ? t('checkout.choosePickupOption') : '');
}

export const isPayButtonActive = (state: RootState): boolean =>
  isContactComplete(state) && !lacksPickupOption(state) && !select.checkout.tipErrorMessage(state);
