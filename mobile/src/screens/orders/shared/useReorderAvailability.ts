import type { OrderRecord } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_ONLY_REORDER } from '../../../config/features/orders';
import { isSoldOutAtChosenStore } from '../../../hooks/orders/useReorder';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { hasAvailableItems } from '../../../utils/bag/lineAvailability';

export function useReorderAvailability(order: OrderRecord) {
  const { items, isMBDP } = order;
  const hasStore = useAppSelector((state) => !!select.user.storeId(state));
  const takesOrders = useAppSelector((state) => !!select.user.orderAheadAvailable(state));
  const hasAvailableProducts = useAppSelector((state) => hasAvailableItems(items, select.menu.products(state)));
  const isSoldOut = useAppSelector((state) => isSoldOutAtChosenStore(state, order));

  return {
    hasStore,
    takesOrders,
    hasAvailableProducts,
    /** If true, the reorder button opens the list of stores. False until the menu has loaded. */
    isSoldOut,
    isDisabled: !!isMBDP || (takesOrders && !hasAvailableProducts && !isSoldOut),
    reorderLabel: isBrandIn(BRANDS_WITH_ONLY_REORDER) ? t('common.reorder') : t('orders.actions.oneClickCheckout'),
  };
}
