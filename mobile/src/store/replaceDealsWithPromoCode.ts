import type { CoreDispatch, Slices, StoreState } from '@corvane/core';
import { EToastTypes, showToast, type ToastOptions } from '@corvane/ui-kit';
import type { TextKey } from '../locales/TextKey';
import { t } from '../locales/t';
import { select } from './select/select';

/** Removes the bag's other offers, unless the back end chooses the best one. Doesn't apply the promo code itself. */
export const replaceDealsWithPromoCode =
  (codeId: string, { bag }: Pick<Slices, 'bag'>, key: TextKey = 'bag.promoCodeApplied', toast?: ToastOptions) =>
  (dispatch: CoreDispatch, getState: () => StoreState): void => {
    const state = getState();
    const isChosenByBackEnd = select.bag.requestsBestOffer(state);
    const replaced = isChosenByBackEnd ? [] : select.bag.appliedDiscounts(state).filter(({ id }) => id !== codeId);
    // Name the replaced deal, so that customers who prefer it can apply it again.
    const name = replaced[0]?.name;
    showToast(name ? `${t(key)} ${t('bag.promoCodeReplaces', { name })}` : t(key), EToastTypes.SUCCESS, toast);
    // Only one deal or promo code can apply to an order.
    for (const { id } of replaced) dispatch(bag.actions.removeOfferFromBagAction(id));
  };
