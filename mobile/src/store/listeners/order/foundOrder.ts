import type { CoreDispatch, StoreState } from '@corvane/core';
import { showAlert } from '@corvane/platform';
import { showToast } from '@corvane/ui-kit';
import { t } from '../../../locales/t';
import { createOrderProductsQuantityNameString } from '../../../utils/orders/orderSummary';
import { select } from '../../select/select';

/**
 * Tells that an order was placed whose answer never came. A customer who had given up on it may have put the same dishes
 * into the bag again, and must not pay for them twice by mistake.
 */
export const tellOfFoundOrder =
  (orderId: string, text: string) =>
  (_dispatch: CoreDispatch, getState: () => StoreState): void => {
    const state = getState();
    const inBag = new Set(select.bag.itemsWithValidity(state).map(({ productId }) => productId));
    const again =
      select.order
        .byId(orderId)(state)
        ?.items?.filter(({ productId }) => inBag.has(productId)) ?? [];
    if (again.length === 0) {
      showToast(text);
      return;
    }
    const dishes = createOrderProductsQuantityNameString(select.menu.products(state), again);
    const message = `${text} ${t('checkout.orderedAlready', { dishes })}`;
    showAlert(t('checkout.orderedAlreadyTitle'), message, [{ text: t('common.ok') }]);
  };
