import type { CoreDispatch, Slices, StoreState } from '@corvane/core';
import { select } from './select/select';

/**
 * Takes the deals out of the bag that a promo code replaces, since an order has one discount. This is for a code that the back end has
 * accepted: a refused one must not cost the customer their deal.
 */
export const replaceDeals =
  (codeId: string, { bag }: Pick<Slices, 'bag'>) =>
  (dispatch: CoreDispatch, getState: () => StoreState): void => {
    for (const { id } of select.bag.appliedDiscounts(getState())) {
      if (id !== codeId) dispatch(bag.actions.removeOfferFromBagAction(id));
    }
  };
