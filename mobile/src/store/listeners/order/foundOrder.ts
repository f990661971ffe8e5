import type { CoreDispatch, StoreState } from '@corvane/core';
import { showAlert } from '@corvane/platform';
import { showToast } from '@corvane/ui-kit';
import { t } from '../../../locales/t';
import { createOrderProductsQuantityNameString } from '../../../utils/orders/orderSummary';
import { select } from '../../select/select';

type Line = { productId: string; quantity: number };

/**
 * Tells that an order was placed whose answer never came. A customer who had given up on it may have put the same dishes
 * into the bag again, and must not pay for them twice by mistake.
 */
export const tellOfFoundOrder =
  (orderId: string, text: 'checkout.orderFound' | 'checkout.earlierOrderPlaced') =>
  (_dispatch: CoreDispatch, getState: () => StoreState): void => {
    const state = getState();
    const namesOf = (lines: Line[]) => createOrderProductsQuantityNameString(select.menu.products(state), lines);
    const ordered = select.order.byId(orderId)(state)?.items ?? [];
    const isOrdered = (line: Line) => ordered.some(({ productId }) => productId === line.productId);
    const again = select.bag.itemsWithValidity(state).filter(isOrdered);

    const message = t(text, { dishes: namesOf(ordered) });
    if (again.length === 0) {
      showToast(message);
      return;
    }
    const warning = t('checkout.orderedAlready', { dishes: namesOf(again) });
    showAlert(t('checkout.orderedAlreadyTitle'), `${message} ${warning}`, [{ text: t('common.ok') }]);
  };
