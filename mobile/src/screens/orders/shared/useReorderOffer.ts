import type { OrderRecord } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_ONLY_REORDER } from '../../../config/features/orders';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { hasAvailableItems } from '../../../utils/bag/lineAvailability';

/** What a reorder control needs to know about the chosen store and its menu. */
export function useReorderOffer({ items, isMBDP }: OrderRecord) {
  const hasStore = useAppSelector((state) => !!select.user.storeId(state));
  const takesOrders = useAppSelector((state) => !!select.user.orderAheadAvailable(state));
  const hasAvailableProducts = useAppSelector((state) => hasAvailableItems(items, select.menu.products(state)));

  return {
    hasStore,
    takesOrders,
    hasAvailableProducts,
    // While a press opens the store list, sold-out food must not disable it: another store is the cure.
    isDisabled: !!isMBDP || (takesOrders && !hasAvailableProducts),
    reorderLabel: isBrandIn(BRANDS_WITH_ONLY_REORDER) ? t('common.reorder') : t('orders.actions.oneClickCheckout'),
  };
}
