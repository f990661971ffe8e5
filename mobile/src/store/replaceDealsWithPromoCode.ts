import type { CoreDispatch, Slices, StoreState } from '@corvane/core';
import { EToastTypes, showToast, type ToastOptions } from '@corvane/ui-kit';
import type { TextKey } from '../locales/TextKey';
import { t } from '../locales/t';
import { select } from './select/select';

/**
 * Tells the customer that a promo code was applied, and removes the deals from the bag, because an order has only one
 * discount. The message names the removed deal, because it may have saved more. Call this only after the back end has
 * accepted the code.
 */
export const replaceDealsWithPromoCode =
  (codeId: string, { bag }: Pick<Slices, 'bag'>, key: TextKey = 'bag.promoCodeApplied', toast?: ToastOptions) =>
  (dispatch: CoreDispatch, getState: () => StoreState): void => {
    const replaced = select.bag.appliedDiscounts(getState()).filter(({ id }) => id !== codeId);
    const name = replaced[0]?.name;
    showToast(name ? `${t(key)} ${t('bag.promoCodeReplaces', { name })}` : t(key), EToastTypes.SUCCESS, toast);
    for (const { id } of replaced) dispatch(bag.actions.removeOfferFromBagAction(id));
  };
