import type { CoreDispatch, Slices, StoreState } from '@corvane/core';
import { EToastTypes, showToast, type ToastOptions } from '@corvane/ui-kit';
import type { TextKey } from '../locales/TextKey';
import { t } from '../locales/t';
import { select } from './select/select';

/**
 * Shows that a promo code was applied, and removes the bag's other offers, unless the back end chooses the best one.
 * Doesn't apply the code itself.
 */
export const replaceDealsWithPromoCode =
  (codeId: string, { bag }: Pick<Slices, 'bag'>, key: TextKey = 'bag.promoCodeApplied', toast?: ToastOptions) =>
  (dispatch: CoreDispatch, getState: () => StoreState): void => {
    const state = getState();
    const isChosenByBackEnd = select.bag.requestsBestOffer(state);
    const replaced = isChosenByBackEnd ? [] : select.bag.appliedDiscounts(state).filter(({ id }) => id !== codeId);
    // In the toast, name the deal that the promo code replaces. Customers who prefer the deal can then apply it again.
    const name = replaced[0]?.name;
    showToast(name ? `${t(key)} ${t('bag.promoCodeReplaces', { name })}` : t(key), EToastTypes.SUCCESS, toast);
    // Remove the bag's other deals and promo codes, because only one can apply to an order.
    for (const { id } of replaced) dispatch(bag.actions.removeOfferFromBagAction(id));
  };
