import type { OrderRecord } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { createOrderProductsQuantityNameString } from '../../utils/orders/orderSummary';

/** Returns an order's items as "2 x Fries, 1 x Cola", with the names of the current menu. */
export const useItemNames = ({ items }: OrderRecord): string =>
  useAppSelector((state) => createOrderProductsQuantityNameString(select.menu.products(state), items));
