import type { CoreDispatch, Slices, StoreState } from '@corvane/core';
import { EToastTypes, showToast, type ToastOptions } from '@corvane/ui-kit';
import type { TextKey } from '../locales/TextKey';
import { t } from '../locales/t';
import { select } from './select/select';

/**
 * Says that a promo code has come into the bag, and takes out the deals that it replaces, since an order has one discount.
 * Such a deal may have saved more, so it is named. This is for a code that the back end has accepted: a refused one must
 * not cost the customer their deal.
 */
export const replaceDealsWithPromoCode =
  (codeId: string, { bag }: Pick<Slices, 'bag'>, key: TextKey = 'bag.promoCodeApplied', toast?: ToastOptions) =>
  (dispatch: CoreDispatch, getState: () => StoreState): void => {
    const replaced = select.bag.appliedDiscounts(getState()).filter(({ id }) => id !== codeId);
    const name = replaced[0]?.name;
    showToast(name ? `${t(key)} ${t('bag.promoCodeReplaces', { name })}` : t(key), EToastTypes.SUCCESS, toast);
    for (const { id } of replaced) dispatch(bag.actions.removeOfferFromBagAction(id));
  };
